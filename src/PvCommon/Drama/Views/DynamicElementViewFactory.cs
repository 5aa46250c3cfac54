using Pelvane.Drama.ViewModels;
using PvCommon.Support.Quarn;
using Quarn;
using Image = Pelvane.Drama.ViewModels.Image;
using Panel = Pelvane.Drama.ViewModels.Panel;

namespace Pelvane.Drama.Views.Quarn;

/// <summary>Makes plain views for a host that has no assets. They show texts but no pictures.</summary>
public sealed class DynamicElementViewFactory : IElementViewFactory
{
    public IElementView CreateElementView(Element element, QuarnObject parent)
    {
        return element switch
        {
            Panel panel => Create(static view => new PanelView(view)).Show(panel, this),
            Image image => Create(static view => new SpriteImageView(view)).Show(image, null),
            Message message => Create(static view => new ImmediateMessageView(view)).Show(message, null),
            _ => throw new ArgumentException("Unknow type.", nameof(element)),
        };

        T Create<T>(Func<QuarnObject, T> create)
            where T : QuarnBehaviour, IElementView
        {
            var view = ElementViewTemplate.For(create).Create(parent);
            view.Name = $"{element.GetType().Name}View";
            return view.GetComponent<T>()!;
        }
    }
}
