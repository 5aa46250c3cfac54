using System.Reactive.Disposables;
using GeneratedCommon.Tasks;
using Pelvane.Drama.ViewModels;
using PvCommon.Resource;
using PvCommon.UI.Controls;
using Quarn;

namespace Pelvane.Drama.Views.Quarn;

/// <summary>Shows a scene: its colour, its picture, and its elements over them.</summary>
public sealed class SceneView : TypedQuarnBehaviour, IElementStateManager
{
    private readonly SerialDisposable _bindings = new();

    public required Graphic BackgroundColor { get; init; }

    public required RawImage BackgroundImage { get; init; }

    public required QuarnObject ElementRoot { get; init; }

    /// <summary>Loads pictures and templates. Set it before the scene.</summary>
    public IResourceProvider? ResourceProvider { get; set; }

    public Scene? Scene
    {
        get;
        set
        {
            field = value;
            _bindings.Disposable = value is null ? null : Bind(value);
        }
    }

    /// <summary>The views of all elements on the stage.</summary>
    public IReadOnlyList<IElementView> ElementViews => ElementRoot.GetComponentsInChildren<IElementView>(includeInactive: true);

    public Task GoToStateAsync(Element element, string name) =>
        ElementViews.FirstOrDefault(view => view.Element == element)?.GoToStateAsync(name) ?? Task.CompletedTask;

    protected override void OnDestroy()
    {
        base.OnDestroy();
        _bindings.Dispose();
    }

    private CompositeDisposable Bind(Scene scene)
    {
        var background = scene.Background;
        return
        [
            RectTransform.Bind(scene.Position),
            new Binding(scene, nameof(scene.Size), value => value.Add(RectTransform.Bind(scene.Size))),
            new Binding(scene, nameof(scene.Element), value =>
            {
                if (scene.Element is { } element)
                {
                    value.Add(Disposable.Create(ElementViewFactory.Create(element, ElementRoot, ResourceProvider).QuarnObject.Destroy));
                }
            }),
            new Binding(background, nameof(background.Color), value =>
            {
                BackgroundColor.Object.ActiveSelf = background.Color is not null;
                if (background.Color is { } color)
                {
                    value.Add(BackgroundColor.Bind(color));
                }
            }),
            new Binding(background, nameof(background.Image), value => ShowPictureAsync(background.Image, value).FireAndForget()),
            new Binding(background, nameof(background.Opacity), () => BackgroundImage.CrossFadeAlpha((float)background.Opacity, 0)),
        ];
    }

    private async Task ShowPictureAsync(string? path, CompositeDisposable value)
    {
        BackgroundImage.Object.ActiveSelf = false;
        if (path is not null && ResourceProvider?.LoadAsync<Texture>(path) is { } loading && await loading is { } texture && !value.IsDisposed)
        {
            BackgroundImage.Texture = texture;
            BackgroundImage.Object.ActiveSelf = true;
        }
    }
}
