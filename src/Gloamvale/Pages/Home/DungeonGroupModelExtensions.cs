using Pelvane.Gloamvale.Pages.Dungeon;

namespace Pelvane.Gloamvale.Pages.Home;

public static class DungeonGroupModelExtensions
{
    /// <summary>The village as the player finds it after the dungeon's page, perhaps with a run to talk about.</summary>
    public static HomeGroupModel CreateModel(this DungeonGroupModel dungeon, AdventureResult? adventureResult) => new(dungeon.Game, adventureResult);
}
