namespace Pelvane.Drama.ViewModels;

/// <summary>Puts what shows an element into a state, such as another face.</summary>
public interface IElementStateManager
{
    /// <summary>The parameter may be a dictionary of named values that go with the state.</summary>
    Task GoToStateAsync(Element element, string name, object? parameter, CancellationToken ct);
}
