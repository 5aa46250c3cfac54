namespace InGame;

/// <summary>Makes the floors that are drawn in the code: those of stories, and those to try things on.</summary>
public static class DebugFloorCreator
{
    public static FloorBuildResult CreateFloor(int floorNumber, Player player, int? mapChipId, MainSystem sys) =>
        throw new NotImplementedException();
}
