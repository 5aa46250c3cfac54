namespace Quarn;

/// <summary>Told when a pointer comes over this element or one below it, whatever else holds the pointer.</summary>
public interface IPointerEnterHandler
{
    void OnPointerEnter(PointerEvent e);
}
