namespace Quarn;

/// <summary>Told when a button goes down on this element or on one below it that doesn't handle it.</summary>
public interface IPointerDownHandler
{
    void OnPointerDown(PointerEvent e);
}
