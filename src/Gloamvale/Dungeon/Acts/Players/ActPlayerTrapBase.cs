namespace InGame;

public abstract class ActPlayerTrapBase(Player player, FieldTrap fieldTrap) : ActPlayerBase(player)
{
    public FieldTrap FieldTrap { get; } = fieldTrap;

    public override int ConsumptionActCount => 0;
}
