using Pelvane.Drama.ViewModels;
using Quarn;

namespace Pelvane.Drama.Views.Quarn;

/// <summary>Shows one element of a scene.</summary>
public interface IElementView
{
    Element? Element { get; }

    QuarnObject QuarnObject { get; }

    /// <summary>Puts everything that the view shows into a state. A parameter counts if it is a dictionary of named objects.</summary>
    Task GoToStateAsync(string name, object? parameter = null);
}
