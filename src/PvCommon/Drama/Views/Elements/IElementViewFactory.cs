using Pelvane.Drama.ViewModels;
using Quarn;

namespace Pelvane.Drama.Views.Quarn;

/// <summary>Chooses how the elements of a scene are shown.</summary>
public interface IElementViewFactory
{
    /// <summary>Adds the view of an element to a parent; null for an element that isn't shown.</summary>
    IElementView? CreateElementView(Element element, QuarnObject parent);
}
