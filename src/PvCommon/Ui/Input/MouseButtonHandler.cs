/*
 * Fires when the mouse button is released, provided that InputHandler.Update finds a listener and
 * acceptance.
 */
using Quarn;
using static Quarn.Input;

namespace PvCommon.Input.Quarn;

public sealed class MouseButtonHandler(PointerButtons button, Func<bool> accepts) : InputHandler(accepts)
{
    public IObservable<Null?> MouseUp => Fired;

    protected override bool HasFired => WasReleased(button);
}
