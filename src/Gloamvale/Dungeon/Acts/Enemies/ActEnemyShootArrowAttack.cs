using System.Collections;
using System.Numerics;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

/// <summary>An arrow for the first character in the line, whoever the archer aimed at.</summary>
public sealed class ActEnemyShootArrowAttack(Enemy enemy, CharacterBase target, Loc targetLoc, DirectDamageResult damage)
    : ActEnemyAttackBase(enemy, target, targetLoc, damage)
{
    private const int ArrowImageId = 1;
    private const int ShootFrame = 10;

    // From north clockwise, in dots from the sprite's place to the bow.
    private static readonly (int X, int Y)[] BowPlaces =
        [(6, 10), (18, 9), (17, -4), (10, -16), (-6, -18), (-17, -11), (-17, 1), (-12, 13)];

    /// <summary>The shot and the arrow's flight; it changes nothing in the game.</summary>
    public static IEnumerator Anim_ShootArrow(Enemy sender, Loc targetLoc)
    {
        sender.PlayAttack();
        yield return sender.WaitAnimation(ShootFrame);
        var bow = GetArrowInitialPosition(sender);
        var end = CAction.GetArrowEndPosition(bow, targetLoc - sender.Loc);

        // An arrow from afar comes into view near its target.
        yield return CAction.ShootArrow(Utils.ClampInScreen(end, bow), end, sender.Dir, ArrowImageId);
    }

    protected override IEnumerator Run(MainSystem sys)
    {
        FaceTarget(sys);
        if (sys.FindFrontCharacter(Enemy.Loc, Enemy.Dir, int.MaxValue).Target is not { } found)
        {
            yield break;
        }

        sys.Play(SoundEffects.EnemyShotArrow);
        yield return Anim_ShootArrow(Enemy, found.Loc);
        if (IsHit)
        {
            yield return sys.Parallel(RestoreWalk(0.3f), HitAttack(found, sys));
        }
        else
        {
            sys.DropItemToFloor(sys.DungeonSettingMaster.EnemyArrowItemId, 1, found.Loc);
            yield return sys.Parallel(RestoreWalk(0.02f), MissAttack(found, sys));
        }

        yield return sys.OnCaptureEnemyIfExists(isOwnerDied: false);
    }

    private static Vector3 GetArrowInitialPosition(Enemy sender)
    {
        var (x, y) = BowPlaces[(int)sender.Dir];
        return sender.ActualPosition + new Vector3(Utils.Dot2Size(x), Utils.Dot2Size(y), 0);
    }

    private IEnumerator RestoreWalk(float seconds)
    {
        yield return new WaitForSeconds(seconds);
        Enemy.PlayWalk();
    }
}
