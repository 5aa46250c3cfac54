using System.Reactive.Disposables;
using Pelvane.Drama.ViewModels;
using PvCommon.Resource;
using PvCommon.Support.Quarn;
using PvCommon.UI.Controls;
using Quarn;

namespace Pelvane.Drama.Views.Quarn;

/// <summary>
/// Shows what all elements have: place, size, scale, rotation, opacity, visibility. What else is to be seen comes from templates
/// that the element names.
/// </summary>
public abstract class ElementView<TElement>(QuarnObject view) : TypedQuarnBehaviour, IElementView
    where TElement : Element
{
    private readonly SerialDisposable _bindings = new();
    private readonly CanvasGroup _group = view.AddComponent<CanvasGroup>();
    private Task _loading = Task.CompletedTask;
    private QuarnObject? _content;

    /// <summary>Loads the templates. Set it before the element.</summary>
    public IResourceProvider? ResourceProvider { get; set; }

    public TElement? Element
    {
        get;
        set
        {
            _bindings.Disposable = null;
            field = value;
            if (value is not null)
            {
                var bindings = new CompositeDisposable();
                _bindings.Disposable = bindings;
                OnElementChanged(value, bindings);
            }
        }
    }

    Element? IElementView.Element => Element;

    QuarnObject IElementView.QuarnObject => Object;

    /// <summary>Holds all that can be seen. Scale and rotation turn it about its middle.</summary>
    protected QuarnObject ElementRoot { get; } = new("Content", RectTransform.Fill(), view);

    public async Task GoToStateAsync(string name)
    {
        await _loading;
        foreach (var group in _content?.GetComponentsInChildren<ElementStateGroup>() ?? [])
        {
            group.CurrentState = name;
        }
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        _bindings.Dispose();
    }

    protected virtual void OnElementChanged(TElement element, CompositeDisposable bindings)
    {
        bindings.Add(new Binding(element, nameof(element.Position), value => value.Add(RectTransform.Bind(element.Position))));
        bindings.Add(new Binding(element, nameof(element.Size), value =>
        {
            if (element.Size is { } size)
            {
                value.Add(RectTransform.Bind(size));
            }
        }));
        bindings.Add(new Binding(element, nameof(element.Scale), value => value.Add(ElementRoot.RectTransform.Bind(element.Scale))));
        bindings.Add(new Binding(element, nameof(element.Rotation), () => ElementRoot.Transform.LocalRotation = element.Rotation));
        bindings.Add(new Binding(element, nameof(element.Opacity), () =>
        {
            // What can't be seen mustn't keep taps from the choices behind it.
            _group.Alpha = (float)element.Opacity;
            _group.BlocksPointer = element.Opacity > 0;
        }));
        bindings.Add(new Binding(element, nameof(element.IsVisible), () => ElementRoot.ActiveSelf = element.IsVisible));
    }

    /// <summary>Shows a copy of a template until the value ends. A template that can't be loaded is reported and leaves a gap.</summary>
    protected void ShowTemplate(string? path, CompositeDisposable value, Action<QuarnObject>? shown = null)
    {
        _loading = ShowAsync();

        async Task ShowAsync()
        {
            try
            {
                if (path is null || ResourceProvider?.LoadAsync<Template>(path) is not { } loading || await loading is not { } template || value.IsDisposed)
                {
                    return;
                }

                var copy = _content = template.Create(ElementRoot);
                value.Add(Disposable.Create(copy.Destroy));
                shown?.Invoke(copy);
            }
            catch (Exception exception)
            {
                Log.Exception(exception, $"'{path}' is missing in a story scene");
            }
        }
    }
}
