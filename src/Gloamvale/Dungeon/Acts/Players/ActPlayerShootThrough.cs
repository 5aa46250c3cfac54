using System.Collections;

namespace InGame;

/// <summary>Shoots through everything in the line; the arrow is lost.</summary>
public sealed class ActPlayerShootThrough(
    Player player,
    CharacterBase[] targets,
    DungeonItem arrowItem,
    ShootArrowCauseType shootArrowCauseType,
    int originalArrowItemId)
    : ActPlayerShootBase(player, arrowItem, shootArrowCauseType, originalArrowItemId)
{
    private const int FarAway = 100;

    protected override IEnumerator Run(MainSystem sys)
    {
        yield return FlyTo(Player.Loc.Forward(Player.Dir, FarAway), isHit: false, sys);
        foreach (var target in targets)
        {
            yield return DrawHit(sys) ? Hit(target, sys) : Miss(target, sys);
        }
    }
}
