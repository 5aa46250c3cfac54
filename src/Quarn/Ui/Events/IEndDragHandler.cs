namespace Quarn;

/// <summary>Told when a drag ends, wherever the pointer is by then.</summary>
public interface IEndDragHandler
{
    void OnEndDrag(PointerEvent e);
}
