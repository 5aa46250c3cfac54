namespace Pelvane.Drama.ViewModels;

/// <summary>Puts what shows an element into a state, such as another face.</summary>
public interface IElementStateManager
{
    Task GoToStateAsync(Element element, string name);
}
