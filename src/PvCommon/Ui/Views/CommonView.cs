using System.Reactive.Subjects;

namespace PvCommon.UI.Controls;

/// <summary>The ordinary view. It is visible while its object is active.</summary>
public class CommonView : AsyncFrameworkElement, IView
{
    private Subject<PressEventPattern>? _press;
    private Subject<ViewEventPattern>? _click;
    private Subject<ViewEventPattern>? _shortClick;
    private Subject<ViewEventPattern>? _hold;

    public virtual bool IsEnabled { get; set; } = true;

    public virtual bool IsVisible
    {
        get => Object.ActiveSelf;
        set => Object.ActiveSelf = value;
    }

    public IObservable<PressEventPattern> Press => _Press;

    public IObservable<ViewEventPattern> Click => _Click;

    public IObservable<ViewEventPattern> ShortClick => _ShortClick;

    public IObservable<ViewEventPattern> Hold => _Hold;

    protected Subject<PressEventPattern> _Press => _press ??= new();

    protected Subject<ViewEventPattern> _Click => _click ??= new();

    protected Subject<ViewEventPattern> _ShortClick => _shortClick ??= new();

    protected Subject<ViewEventPattern> _Hold => _hold ??= new();

    /// <summary>Whatever happens to the source then happens to the target too.</summary>
    public static IDisposable Subscribe(CommonView source, CommonView target) => new ViewEventWrapper(
        source,
        _ => target._Click.OnNext(target),
        e => target._Press.OnNext(target, e.EventArgs.IsPressed),
        _ => target._Hold.OnNext(target),
        _ => target._ShortClick.OnNext(target));
}
