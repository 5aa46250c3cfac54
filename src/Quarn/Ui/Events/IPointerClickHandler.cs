namespace Quarn;

/// <summary>Told when a button went down and up over this element.</summary>
public interface IPointerClickHandler
{
    void OnPointerClick(PointerEvent e);
}
