namespace Quarn;

/// <summary>Told when the button that went down here is let go, wherever the pointer is by then.</summary>
public interface IPointerUpHandler
{
    void OnPointerUp(PointerEvent e);
}
