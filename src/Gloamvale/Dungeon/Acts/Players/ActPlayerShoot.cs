using System.Collections;

namespace InGame;

/// <summary>Shoots at the first monster in the line.</summary>
public sealed class ActPlayerShoot(
    Player player,
    DungeonItem arrowItem,
    ShootArrowCauseType shootArrowCauseType,
    int originalArrowItemId,
    FindFrontResult shootResult)
    : ActPlayerShootBase(player, arrowItem, shootArrowCauseType, originalArrowItemId)
{
    protected override IEnumerator Run(MainSystem sys)
    {
        yield return FlyTo(shootResult.DestinationLoc, shootResult.Target is not null, sys);
        if (shootResult.Target is not { } target)
        {
            Drop(shootResult.FallLoc, sys);
        }
        else if (DrawHit(sys))
        {
            yield return Hit(target, sys);
        }
        else
        {
            Drop(shootResult.DestinationLoc, sys);
            yield return Miss(target, sys);
        }
    }

    private void Drop(Loc loc, MainSystem sys) =>
        sys.DropItemToFloor(loc, FieldItemFactory.CreateWithDiscovered(ArrowItem, loc, Player.IsBlindness, isChecked: false));
}
