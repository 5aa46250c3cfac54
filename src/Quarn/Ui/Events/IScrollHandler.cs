namespace Quarn;

/// <summary>Told when the wheel turns over this element or one below it that doesn't handle it.</summary>
public interface IScrollHandler
{
    void OnScroll(PointerEvent e);
}
