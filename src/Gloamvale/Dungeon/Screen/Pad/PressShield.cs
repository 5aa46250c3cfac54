namespace InGame;

/// <summary>Keeps presses away from the control that it lies on, while keys and gamepads still reach it.</summary>
public sealed class PressShield : QuarnBehaviour, IPointerDownHandler, IPointerClickHandler
{
    public void OnPointerDown(PointerEvent e)
    {
    }

    public void OnPointerClick(PointerEvent e)
    {
    }
}
