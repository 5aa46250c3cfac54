namespace Quarn;

/// <summary>Told when a pressed pointer has moved further than a click allows.</summary>
public interface IBeginDragHandler
{
    void OnBeginDrag(PointerEvent e);
}
