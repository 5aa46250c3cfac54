using System.Reactive.Disposables;
using Quarn;

namespace Pelvane.Drama.Views.Quarn;

/// <summary>Shows an actor as a copy of the portrait's template.</summary>
public sealed class PrefabImageView(QuarnObject view) : ImageView(view)
{
    private readonly TemplateSlot _portrait = new();

    protected override Task<IEnumerable<ElementStateGroup>> GetElementStateGroupsAsync() => _portrait.GetStateGroupsAsync(ElementStateGroups);

    protected override void OnSourceChanged(CompositeDisposable value) => _portrait.Show(ResourceProvider, Element!.Source, ElementRoot, value);
}
