using System.Collections;

namespace InGame;

/// <summary>A bomber blows up, or whoever carries a bomb.</summary>
public sealed class ActEnemySelfDestruction(
    Enemy enemy, Enemy[] involvedEnemies, Enemy[] secondaryBlastEnemies, BlastDamageType playerInvolvedDamageType)
    : ActEnemyBase(enemy)
{
    private bool _isKeep = true;

    public override bool IsKeepEvenIfActorDead => _isKeep;

    public BlastDamage PlayerInvolvedDamage { get; set; } = new(playerInvolvedDamageType);

    public BlastDamage SenderBlastDamage { get; } = new(BlastDamageType.Death);

    public BlastDamage EnemyInvolvedDamage { get; } = new(BlastDamageType.Death);

    protected override IEnumerator Run(MainSystem sys)
    {
        Enemy.RemoveStatus(StatusType.TimeBomb);
        yield return ProcBlast.Execute(
            Enemy,
            Enemy.Loc,
            involvedEnemies,
            secondaryBlastEnemies,
            new DamageCause(CauseType.Enemy, Enemy.Id),
            SenderBlastDamage,
            PlayerInvolvedDamage,
            EnemyInvolvedDamage,
            sys);
        _isKeep = false;
    }
}
