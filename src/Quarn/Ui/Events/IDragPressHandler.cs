namespace Quarn;

/// <summary>Told when a press begins that may become a drag of this element.</summary>
public interface IDragPressHandler
{
    void OnDragPress(PointerEvent e);
}
