using System.Reactive.Disposables;
using Pelvane.Drama.ViewModels;
using PvCommon.Resource;
using PvCommon.UI.Controls;
using Quarn;
using Image = Quarn.Image;

namespace Pelvane.Drama.Views.Quarn;

/// <summary>Shows a scene: its colour, its picture, and its elements over them. What it has no part for isn't shown.</summary>
public class SceneView : TypedQuarnBehaviour
{
    private readonly SerialDisposable _bindings = new();
    private IElementView? _rootView;

    /// <summary>Shows which section plays.</summary>
    public Text? NameText { get; init; }

    public Graphic? BackgroundColor { get; init; }

    /// <summary>A <see cref="RawImage"/> for textures or an <see cref="Image"/> for sprites.</summary>
    public Graphic? BackgroundImage { get; init; }

    public QuarnObject? ElementRoot { get; init; }

    /// <summary>Loads the background pictures. Set it before the scene.</summary>
    public IResourceProvider? ResourceProvider { get; set; }

    /// <summary>Makes the views of the elements. Set it before the scene.</summary>
    public IElementViewFactory? ElementViewFactory { get; set; }

    public Scene? Scene
    {
        get;
        set
        {
            field = value;
            _bindings.Rebind(value, OnSceneChanged);
        }
    }

    /// <summary>The views of all elements that can be seen.</summary>
    public IReadOnlyList<IElementView> ElementViews => ElementRoot?.GetComponentsInChildren<IElementView>() ?? [];

    internal IElementView? FindView(Element? element) => element is null ? null : ElementViews.FirstOrDefault(view => view.Element == element);

    protected override void OnDestroy()
    {
        base.OnDestroy();
        _bindings.Dispose();
    }

    protected virtual void OnSceneChanged(Scene scene, CompositeDisposable bindings)
    {
        bindings.Add(new Binding(scene, nameof(scene.Name), OnNameChanged));
        bindings.Add(new Binding(scene, nameof(scene.Position), OnPositionChanged));
        bindings.Add(new Binding(scene, nameof(scene.Size), OnSizeChanged));
        bindings.Add(new Binding(scene, nameof(scene.Background), OnBackgroundChanged));
        bindings.Add(new Binding(scene, nameof(scene.Element), OnElementChanged));
    }

    protected virtual void OnNameChanged(CompositeDisposable value) => NameText?.Content = Scene!.Name ?? "";

    protected virtual void OnPositionChanged(CompositeDisposable value) => value.Add(RectTransform.Bind(Scene!.Position));

    protected virtual void OnSizeChanged(CompositeDisposable value) => value.Add(RectTransform.Bind(Scene!.Size));

    protected virtual void OnBackgroundChanged(CompositeDisposable value)
    {
        var background = Scene!.Background;
        value.Add(new Binding(background, nameof(background.Color), color => OnBackgroundColorChanged(background, color)));
        value.Add(new Binding(background, nameof(background.Image), picture => OnBackgroundImageChanged(background, picture)));
        value.Add(new Binding(background, nameof(background.Opacity), () => BackgroundImage?.CrossFadeAlpha((float)background.Opacity, 0)));
    }

    protected virtual void OnElementChanged(CompositeDisposable value)
    {
        _rootView?.QuarnObject.Destroy();
        _rootView = Scene!.Element is { } element && ElementRoot is not null ? ElementViewFactory?.CreateElementView(element, ElementRoot) : null;
    }

    private void OnBackgroundColorChanged(Background background, CompositeDisposable value)
    {
        if (BackgroundColor is not null)
        {
            value.Add(BackgroundColor.Bind(background.Color ?? new ViewModels.Color(0, 0, 0, 0)));
        }
    }

    private void OnBackgroundImageChanged(Background background, CompositeDisposable value)
    {
        // The former picture must not fade in again while the next one loads.
        BackgroundImage?.Enabled = false;
        value.Add(BackgroundImage switch
        {
            RawImage raw => raw.Bind(background, ResourceProvider),
            Image image => image.Bind(background, ResourceProvider),
            _ => Disposable.Empty,
        });
    }
}
