using InGame;
using PvCommon.Common;

namespace Pelvane.Gloamvale.Pages.Dungeon;

/// <summary>How the player is doing. Only the time goes on while the window is open.</summary>
/// <param name="player">The player.</param>
/// <param name="elapsedTurns">The turns of this run.</param>
/// <param name="nextExp">The experience that is missing for the next level.</param>
/// <param name="playTimer">Measures this run.</param>
/// <param name="actorPath">The portrait, below the folder of the story scenes.</param>
public sealed class DungeonCharacterStatusDialogModel(Player player, int elapsedTurns, int nextExp, PlayTimer playTimer, string actorPath)
{
    public Player Player => player;

    public string ActorPath => actorPath;

    public string Weapon => GetName(player.EquippedWeapon);

    public string Shield => GetName(player.EquippedShield);

    public string Accessory => GetName(player.EquippedAccessory);

    public string Arrow => GetName(player.EquippedArrow);

    public string Headgear => player.Headgear?.GetDisplayName(0) ?? TermDefinition.Common.None;

    public Fraction<int> Power { get; } = new(player.Power, player.MaxPower);

    public int Offense => player.Offense;

    public int Defense => player.Defense;

    public int Exp => player.Exp;

    public int NextExp => nextExp;

    public int ElapsedTurns => elapsedTurns;

    public TimeSpan ElapsedTime => playTimer.ElapsedTime;

    public string BoostAbility => player.BoostAbility is { } ability ? AbilityTextFormatter.Format(ability, isDetail: true) : TermDefinition.Common.None;

    private static string GetName(DungeonItem? item) => item?.DisplayNameWithColor ?? TermDefinition.Common.None;
}
