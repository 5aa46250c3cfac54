using Pelvane.Gloamvale.Pages.Dungeon;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>The player's wish to enter the dungeon's page: a new run, a finished one to watch again, or the opening.</summary>
public record struct DungeonGroupModelParameter(
    int DungeonMasterId,
    int CharacterMasterId,
    int SelectedFloorNumber,
    int PlayerLevel,
    AdventureResult? AdventureResult = null,
    DungeonGroupModel.ExecMode ExecMode = DungeonGroupModel.ExecMode.Dungeon)
{
    public DungeonGroupModelParameter(DungeonGroupModel.ExecMode execMode)
        : this(0, 0, SelectedFloorNumber: 1, PlayerLevel: 1, null, execMode)
    {
    }

    public DungeonGroupModelParameter(AdventureResult adventureResult)
        : this(0, 0, SelectedFloorNumber: 1, PlayerLevel: 1, adventureResult, DungeonGroupModel.ExecMode.DungeonReplay)
    {
    }

    /// <summary>Reserved for a replay that doesn't come from the player's files. No request has one.</summary>
    public string? DungeonReplayDataJson { get; init; }
}
