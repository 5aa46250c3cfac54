using Pelvane.Drama.ViewModels;

namespace Pelvane.Drama.Views.Quarn;

/// <summary>Lets the views of a scene show the states of their elements.</summary>
public sealed class ElementStateManager(SceneView sceneView) : IElementStateManager
{
    public SceneView SceneView { get; } = sceneView;

    public Task GoToStateAsync(Element element, string name, object? parameter, CancellationToken ct) =>
        SceneView.FindView(element)?.GoToStateAsync(name, parameter) ?? Task.CompletedTask;
}
