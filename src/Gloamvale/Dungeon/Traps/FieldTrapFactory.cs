/*
 * Joins a trap's master data with its sprite at a location; a saved trap is built the same way and
 * then gets its discovery back.
 */
namespace InGame;

public static class FieldTrapFactory
{
    public static FieldTrap Create(TrapMaster trapMaster, Loc loc) =>
        new(new Trap(trapMaster), loc, SSTrap.Create(trapMaster, loc.ToPosition()));

    /// <summary>Rebuilds a trap of a suspended floor.</summary>
    public static FieldTrap Create(TrapInterruptionData data, TrapMaster trapMaster)
    {
        var trap = Create(trapMaster, Loc.From(data.Loc));
        if (data.IsDiscovered)
        {
            // Passing false makes the trap visible as well as discovered; with true it would stay
            // hidden.
            trap.OnDiscovered(isPlayerBlind: false);
        }

        return trap;
    }
}
