using System.Collections;
using Pelvane.Gloamvale.ResourceModel;
using PvCommon.Audio;

namespace InGame;

/// <summary>A confused monster strikes at nobody.</summary>
public sealed class ActEnemyConfusionSwing(Enemy enemy, Dir dir) : ActEnemyBase(enemy)
{
    protected override IEnumerator Run(MainSystem sys)
    {
        switch (Enemy.AttackMotionType)
        {
            case EnemyAttackMotionType.DarkElf:
                yield return ShootAtWall(sys);
                break;
            case EnemyAttackMotionType.Samurai:
                Enemy.UpdateDir(dir);
                yield return Enemy.PlayOneShotKamae();
                yield return SwingSword(sys);
                break;
            case EnemyAttackMotionType.BlizzardKnight:
                Enemy.UpdateDir(dir);
                yield return SwingSword(sys);
                break;
            case EnemyAttackMotionType.Slime_Fairy:
                yield return Swing(SoundEffects.EnemyBodyAttack, sys);
                break;
            case <= EnemyAttackMotionType.UnionSlime:
                yield return Swing(SoundEffects.EnemyAttackSwing, sys);
                break;
        }

        Enemy.PlayWalk();
    }

    private IEnumerator Swing(IPlayList sound, MainSystem sys)
    {
        sys.Play(sound);
        Enemy.UpdateDir(dir);
        yield return Enemy.PlayOneShotAttack();
    }

    private IEnumerator SwingSword(MainSystem sys)
    {
        sys.Play(SoundEffects.EnemyAttackSwing);
        if (Enemy.IsStatus(StatusType.Seal))
        {
            Enemy.PlaySlashAttack();
        }
        else
        {
            Enemy.PlayAttack();
            yield return Enemy.WaitAnimation(Enemy.AnimParams.AdditionalAttackHitStartFrameNo);
            sys.Play(SoundEffects.EnemyAttackSwing);
        }

        yield return Enemy.WaitAnimation();
    }

    private IEnumerator ShootAtWall(MainSystem sys)
    {
        var line = sys.FindFrontCharacter(Enemy.Loc, dir, Enemy.StrategyValue1);
        if (line.IsWallCollided)
        {
            Enemy.UpdateDir(dir);
            yield return ActEnemyShootArrowAttack.Anim_ShootArrow(Enemy, line.DestinationLoc);
            sys.DropItemToFloor(sys.DungeonSettingMaster.EnemyArrowItemId, 1, line.FallLoc);
        }
    }
}
