/*
 * Builds a field trap at a cell from its master, or gives null when the id has none.
 */
namespace InGame.FloorBuilder;

public sealed class FloorTrapCreator(MasterGetter masterGetter)
{
    public FieldTrap? CreateOrNull(int masterId, Loc loc) =>
        masterGetter.FindTrapMaster(masterId) is { } master ? FieldTrapFactory.Create(master, loc) : null;
}
