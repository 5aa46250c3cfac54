namespace InGame.FloorBuilder;

/// <summary>Makes a floor of a run, with all that stands and lies there.</summary>
public sealed class FloorBuilder
{
    public FloorBuilder(Dungeon dungeon, PopupEnemyManager popupEnemyManager, MasterGetter masterGetter) =>
        throw new NotImplementedException();

    public FloorBuildResult Build(MainSystem sys) => throw new NotImplementedException();

    /// <summary>Rebuilds the plan of a suspended floor without a draw from the run's generator.</summary>
    public Floor Restore(int[] minimapInterruptionData, MainSystem sys) => throw new NotImplementedException();
}
