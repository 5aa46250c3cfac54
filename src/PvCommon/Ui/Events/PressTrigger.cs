/*
 * Turns the pointer callbacks of its object into one stream of booleans, which
 * ButtonExtensions.OnPressAsObservable hands out after adding this component where the object has
 * none.
 */
using System.Reactive.Subjects;
using Quarn;

namespace PvCommon.UI.Controls;

/// <summary>Publishes when its element is pressed and let go.</summary>
internal sealed class PressTrigger : QuarnBehaviour, IPointerDownHandler, IPointerUpHandler
{
    private readonly Subject<bool> _pressed = new();

    public IObservable<bool> Pressed => _pressed;

    public void OnPointerDown(PointerEvent e) => Publish(e, true);

    public void OnPointerUp(PointerEvent e) => Publish(e, false);

    private void Publish(PointerEvent e, bool isPressed)
    {
        // Other buttons publish neither a press nor a release.
        if (e.Button == PointerButtons.Primary)
        {
            _pressed.OnNext(isPressed);
        }
    }
}
