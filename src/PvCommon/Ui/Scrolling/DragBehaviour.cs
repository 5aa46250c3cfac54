using System.Reactive.Subjects;
using Quarn;

namespace PvCommon.UI.Controls;

/// <summary>Publishes how its element is dragged.</summary>
public sealed class DragBehaviour : QuarnBehaviour, IBeginDragHandler, IDragHandler, IEndDragHandler
{
    private readonly Subject<PointerEvent> _onBeginDrag = new();
    private readonly Subject<PointerEvent> _onDrag = new();
    private readonly Subject<PointerEvent> _onEndDrag = new();

    public IObservable<PointerEvent> OnBeginDrag => _onBeginDrag;

    public IObservable<PointerEvent> OnDrag => _onDrag;

    public IObservable<PointerEvent> OnEndDrag => _onEndDrag;

    void IBeginDragHandler.OnBeginDrag(PointerEvent e) => _onBeginDrag.OnNext(e);

    void IDragHandler.OnDrag(PointerEvent e) => _onDrag.OnNext(e);

    void IEndDragHandler.OnEndDrag(PointerEvent e) => _onEndDrag.OnNext(e);
}
