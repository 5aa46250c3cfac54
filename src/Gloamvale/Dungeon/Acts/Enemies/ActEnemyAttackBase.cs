namespace InGame;

/// <summary>A monster's blow. Its outcome is settled before anything plays.</summary>
public abstract class ActEnemyAttackBase(Enemy enemy, CharacterBase target, Loc targetLoc, DirectDamageResult damage)
    : ActEnemyBase(enemy)
{
    public CharacterBase Target { get; } = target;

    public Loc TargetLoc { get; } = targetLoc;

    public int DamageValue => damage.Damage;

    public bool IsMiss => damage.IsMiss;

    public bool IsHit => damage.IsHit;

    public static void TurnAroundTargetIfNeeded(CharacterBase target, CharacterBase actor, MainSystem sys) =>
        throw new NotImplementedException();
}
