namespace Quarn;

/// <summary>Calls back when its element, or one below it that doesn't handle clicks itself, is clicked.</summary>
public sealed class ClickTrigger(Action<PointerEvent> clicked) : QuarnBehaviour, IPointerClickHandler
{
    public void OnPointerClick(PointerEvent e) => clicked(e);
}
