namespace Pelvane.Gloamvale;

/// <summary>A finished run in all detail.</summary>
public abstract class AdventureResultDetailDialogModelBase
{
    protected AdventureResultDetailDialogModelBase(MasterRepository masters, AdventureResult result, DungeonModel dungeonModel)
    {
        DungeonModel = dungeonModel;

        // The result of a run that has just ended comes without the tables.
        result.SetRepository(masters);
        AdventureResult = result;
        IsOneTimeDungeon = result.DungeonMaster!.IsOneTime;
        BoostAbilityText = result.BoostAbility is { } ability ? ability.GetAbilityText(true) : TermDefinition.Common.None;
        StartFloor = result.IsStartFromCheckpoint && dungeonModel.TryStartFromCheckpoint(result.DungeonMasterId, out var checkpoint)
            ? checkpoint!.FloorNumber
            : 1;
        CharacterRenderViewModel = new(
            masters.GetCharacter(result.CharacterMasterId)!.ImageId,
            result.Weapon?.ItemMaster,
            result.Shield?.ItemMaster,
            null,
            result.ResultType switch
            {
                DungeonResultType.GameClear => InitialRenderCharacterState.Joy,
                DungeonResultType.GameOver => InitialRenderCharacterState.Die,
                _ => InitialRenderCharacterState.None,
            });
    }

    public AdventureResult AdventureResult { get; }

    public DungeonModel DungeonModel { get; }

    public bool IsOneTimeDungeon { get; }

    public int StartFloor { get; }

    public string BoostAbilityText { get; }

    public RenderCharacterViewModel CharacterRenderViewModel { get; }

    /// <summary>What the result says after the place.</summary>
    public string DeathReason => AdventureResult.ResultContent[(AdventureResult.ResultContent.IndexOf('\n') + 1)..];

    /// <summary>Keeps the result from being forgotten, or no longer; false when no further one can be kept.</summary>
    public bool TrySetProtect(bool isProtected)
    {
        if (!DungeonModel.RankingStorage.TrySetProtect(AdventureResult.Date, isProtected))
        {
            return false;
        }

        AdventureResult.IsProtected = isProtected;
        return true;
    }

    public ReplayDataFileValidationResult ValidateAdventureResult() => ReplayDataFileValidationChecker.Validate(AdventureResult, DungeonModel);
}
