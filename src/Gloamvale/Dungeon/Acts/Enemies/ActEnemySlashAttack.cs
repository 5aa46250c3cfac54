namespace InGame;

#pragma warning disable CS9113 // The act's run reads these; it is being written.
public sealed class ActEnemySlashAttack(Enemy enemy, CharacterBase target, Loc targetLoc, DirectDamageResult damage)
    : ActEnemyAttackBase(enemy, target, targetLoc, damage);
