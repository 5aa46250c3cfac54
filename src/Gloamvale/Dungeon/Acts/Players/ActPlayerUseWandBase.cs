namespace InGame;

#pragma warning disable CS9113 // The act's run reads it; it is being written.
public abstract class ActPlayerUseWandBase(Player player, DungeonItem wandItem, FindFrontResult findResult)
    : ActPlayerBase(player)
{
    public DungeonItem WandItem { get; } = wandItem;
}
