namespace Quarn;

/// <summary>A control that does something when it is clicked, or confirmed while it is selected.</summary>
public class Button : Selectable, IPointerClickHandler, ISubmitHandler
{
    public event Action? Clicked;

    public void OnPointerClick(PointerEvent e)
    {
        if (e.Button == PointerButtons.Primary)
        {
            Click();
        }
    }

    public void OnSubmit() => Click();

    private void Click()
    {
        if (IsInteractable)
        {
            Clicked.Raise(this);
        }
    }
}
