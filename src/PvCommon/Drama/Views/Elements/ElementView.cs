using System.Reactive.Disposables;
using Pelvane.Drama.ViewModels;
using PvCommon.UI.Controls;
using Quarn;

namespace Pelvane.Drama.Views.Quarn;

/// <summary>
/// Shows what all elements have: place, size, scale, rotation, opacity, visibility. What a handler adds to its argument is
/// disposed before the property's next value.
/// </summary>
public abstract class ElementView<TElement> : TypedQuarnBehaviour, IElementView
    where TElement : Element
{
    private readonly SerialDisposable _bindings = new();
    private readonly CanvasGroup _group;

    // Scale and rotation each have a centre, and a transform has only one pivot.
    private readonly RectTransform _scaleTransform = RectTransform.Fill();
    private readonly RectTransform _rotationTransform = RectTransform.Fill();

    /// <param name="view">The object that this view is added to.</param>
    protected ElementView(QuarnObject view)
    {
        _group = view.AddComponent<CanvasGroup>();
        ElementRoot = new QuarnObject("Content", _rotationTransform, new QuarnObject("Scale", _scaleTransform, view));
    }

    public TElement? Element
    {
        get;
        set
        {
            field = value;
            _bindings.Rebind(value, OnElementChanged);
        }
    }

    /// <summary>Holds all that can be seen.</summary>
    public QuarnObject ElementRoot { get; }

    /// <summary>Those of the view itself, whatever it loads.</summary>
    public IReadOnlyList<ElementStateGroup> ElementStateGroups { get; init; } = [];

    Element? IElementView.Element => Element;

    QuarnObject IElementView.QuarnObject => Object;

    public virtual async Task GoToStateAsync(string name, object? parameter = null)
    {
        foreach (var group in await GetElementStateGroupsAsync())
        {
            group.CurrentState = name;
            foreach (var (key, value) in parameter as IReadOnlyDictionary<string, object> ?? Enumerable.Empty<KeyValuePair<string, object>>())
            {
                group.SetParamater(key, value);
            }
        }
    }

    protected virtual Task<IEnumerable<ElementStateGroup>> GetElementStateGroupsAsync() =>
        Task.FromResult<IEnumerable<ElementStateGroup>>(ElementStateGroups);

    protected override void OnDestroy()
    {
        base.OnDestroy();
        _bindings.Dispose();
    }

    protected virtual void OnElementChanged(TElement element, CompositeDisposable bindings)
    {
        bindings.Add(new Binding(element, nameof(element.Tag), OnTagChanged));
        bindings.Add(new Binding(element, nameof(element.Position), OnPositionChanged));
        bindings.Add(new Binding(element, nameof(element.Size), OnSizeChanged));
        bindings.Add(new Binding(element, nameof(element.Scale), OnScaleChanged));
        bindings.Add(new Binding(element, nameof(element.Rotation), OnRotationChanged));
        bindings.Add(new Binding(element, nameof(element.ZIndex), OnZIndexChanged));
        bindings.Add(new Binding(element, nameof(element.Opacity), OnOpacityChanged));
        bindings.Add(new Binding(element, nameof(element.IsVisible), OnIsVisibleChanged));
    }

    protected virtual void OnTagChanged()
    {
    }

    protected virtual void OnPositionChanged(CompositeDisposable value) => value.Add(RectTransform.Bind(Element!.Position));

    protected virtual void OnSizeChanged(CompositeDisposable value)
    {
        if (Element!.Size is { } size)
        {
            value.Add(RectTransform.Bind(size));
        }
    }

    protected virtual void OnScaleChanged(CompositeDisposable value) => value.Add(_scaleTransform.Bind(Element!.Scale, RectTransform));

    protected virtual void OnRotationChanged(CompositeDisposable value) => value.Add(_rotationTransform.Bind(Element!.Rotation, RectTransform));

    /// <summary>The view of the panel sorts its elements itself.</summary>
    protected virtual void OnZIndexChanged()
    {
    }

    /// <summary>What can't be seen keeps no taps from the choices behind it.</summary>
    protected virtual void OnOpacityChanged() => (_group.Alpha, _group.BlocksPointer) = ((float)Element!.Opacity, Element.Opacity > 0);

    protected virtual void OnIsVisibleChanged() => ElementRoot.ActiveSelf = Element!.IsVisible;
}
