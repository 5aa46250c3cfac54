using System.Collections;

namespace InGame;

/// <summary>A blow from close by. Once begun it is played to its end, even if the monster dies of it.</summary>
public abstract class ActEnemyBlowBase(Enemy enemy, CharacterBase target, Loc targetLoc, DirectDamageResult damage)
    : ActEnemyAttackBase(enemy, target, targetLoc, damage)
{
    private bool _isKeep = true;

    public override bool IsKeepEvenIfActorDead => _isKeep;

    protected sealed override IEnumerator Run(MainSystem sys)
    {
        FaceTarget(sys);
        yield return Strike(sys);
        _isKeep = false;
    }

    protected abstract IEnumerator Strike(MainSystem sys);
}
