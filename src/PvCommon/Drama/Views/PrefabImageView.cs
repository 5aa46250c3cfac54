using System.Reactive.Disposables;
using Quarn;
using Image = Pelvane.Drama.ViewModels.Image;

namespace Pelvane.Drama.Views.Quarn;

/// <summary>Shows an actor as a copy of the portrait's template.</summary>
public sealed class PrefabImageView(QuarnObject view) : ElementView<Image>(view)
{
    protected override void OnElementChanged(Image element, CompositeDisposable bindings)
    {
        base.OnElementChanged(element, bindings);
        bindings.Add(new Binding(element, nameof(element.Source), value => ShowTemplate(element.Source, value)));
    }
}
