/*
 * Fires when the button goes down, whereas the key and mouse handlers wait for the release.
 */
using Quarn;
using static Quarn.Input;

namespace PvCommon.Input.Quarn;

public sealed class GamePadButtonHandler(GamepadButtons button, Func<bool> accepts) : InputHandler(accepts)
{
    public IObservable<Null?> ButtonDown => Fired;

    protected override bool HasFired => WasPressed(button);
}
