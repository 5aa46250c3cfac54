using System.Collections;

namespace InGame;

/// <summary>The movement of a blow without its damage: the skill that follows does the harm.</summary>
public sealed class ActEnemyAttackPretense(Enemy enemy, CharacterBase target)
    : ActEnemyAttackBase(enemy, target, target.Loc, new DirectDamageResult(0, IsMiss: false))
{
    public override int ConsumptionActCount => 0;

    protected override IEnumerator Run(MainSystem sys)
    {
        FaceTarget(sys);
        yield return sys.Parallel(Swing(sys), StartMoveOnAttack());
    }

    private IEnumerator Swing(MainSystem sys)
    {
        var position = Enemy.Position;
        Enemy.PlayAttack();
        yield return Enemy.WaitAnimation(Enemy.AnimParams.AttackHitStartFrameNo);
        Target.ShowHit(Enemy);
        yield return sys.Parallel(Target.ActionDamage(Target.Dir, isWakeUpDeepSleep: false), ReturnTo(position));
    }
}
