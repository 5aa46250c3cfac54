using Pelvane.Drama.ViewModels;
using PvCommon.Resource;
using PvCommon.Support.Quarn;
using PvCommon.UI.Controls;
using Quarn;
using Image = Pelvane.Drama.ViewModels.Image;
using Panel = Pelvane.Drama.ViewModels.Panel;

namespace Pelvane.Drama.Views.Quarn;

/// <summary>Makes views from one template for each kind of element. Elements of other kinds get none.</summary>
public sealed class ElementViewSource : TypedQuarnBehaviour, IElementViewFactory
{
    /// <summary>Led by a <see cref="PanelView"/>.</summary>
    public Template PanelTemplate { get; init; } = ElementViewTemplate.For(static view => new PanelView(view));

    /// <summary>Led by an <see cref="ImageView"/>.</summary>
    public Template ImageTemplate { get; init; } = ElementViewTemplate.For(static view => new PrefabImageView(view));

    /// <summary>Led by a <see cref="MessageView"/>.</summary>
    public Template MessageTemplate { get; init; } = ElementViewTemplate.For(static view => new PrefabMessageView(view));

    /// <summary>Loads what the views show. Set it before the scene.</summary>
    public IResourceProvider? ResourceProvider { get; set; }

    public IElementView? CreateElementView(Element? element, QuarnObject parent)
    {
        return element switch
        {
            Panel panel => Create<PanelView>(PanelTemplate).Show(panel, this),
            Image image => Create<ImageView>(ImageTemplate).Show(image, ResourceProvider),
            Message message => Create<MessageView>(MessageTemplate).Show(message, ResourceProvider),
            _ => null,
        };

        T Create<T>(Template template)
            where T : class =>
            template.Create(parent).GetComponent<T>() ?? throw new InvalidOperationException($"The template '{template.Name}' needs a {typeof(T).Name}.");
    }
}
