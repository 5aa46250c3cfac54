namespace InGame;

#pragma warning disable CS9113 // The act's run reads these; it is being written.
public sealed class ActPlayerFireTrap(Player player, FieldTrap fieldTrap, bool fromFootCommand)
    : ActPlayerTrapBase(player, fieldTrap);
