namespace InGame;

/// <summary>The trap that the player stands on. It costs no act.</summary>
public abstract class ActPlayerTrapBase(Player player, FieldTrap fieldTrap) : ActPlayerBase(player)
{
    public FieldTrap FieldTrap { get; } = fieldTrap;

    public override int ConsumptionActCount => 0;
}
