namespace Quarn;

/// <summary>Told when a pointer leaves this element and all below it.</summary>
public interface IPointerExitHandler
{
    void OnPointerExit(PointerEvent e);
}
