/*
 * Fires when the key is released, as InputHandler.Update finds by asking HasFired.
 */
using Quarn;
using static Quarn.Input;

namespace PvCommon.Input.Quarn;

public sealed class KeyHandler(Key code, Func<bool> accepts) : InputHandler(accepts)
{
    public IObservable<Null?> KeyUp => Fired;

    protected override bool HasFired => WasReleased(code);
}
