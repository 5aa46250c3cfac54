using Pelvane.Drama.ViewModels;
using PvCommon.Resource;
using Quarn;
using Image = Pelvane.Drama.ViewModels.Image;
using Panel = Pelvane.Drama.ViewModels.Panel;

namespace Pelvane.Drama.Views.Quarn;

internal static class ElementViewFactory
{
    /// <summary>Adds the view of an element, placed from the upper left corner of its parent.</summary>
    public static IElementView Create(Element element, QuarnObject parent, IResourceProvider? resources)
    {
        var view = new QuarnObject($"{element.GetType().Name}View", RectTransform.At(Alignment.UpperLeft, 0, 0), parent);
        return element switch
        {
            Panel panel => Show(new PanelView(view), panel),
            Image image => Show(new PrefabImageView(view), image),
            Message message => Show(new PrefabMessageView(view), message),
            _ => throw new ArgumentException("Unknow type.", nameof(element)),
        };

        IElementView Show<T>(ElementView<T> component, T shown)
            where T : Element
        {
            view.AddComponent(component);
            component.ResourceProvider = resources;
            component.Element = shown;
            return component;
        }
    }
}
