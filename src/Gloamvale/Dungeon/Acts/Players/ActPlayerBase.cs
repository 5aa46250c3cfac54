namespace InGame;

public abstract class ActPlayerBase(Player player) : Act(player)
{
    public Player Player { get; } = player;

    public override bool ShouldSaveInterruptionData => true;
}
