namespace InGame;

#pragma warning disable CS9113 // The act's run reads these; it is being written.
public sealed class ActEnemyDoubleAttack(
    Enemy enemy, CharacterBase target, Loc targetLoc, DirectDamageResult damageResult1, DirectDamageResult damageResult2)
    : ActEnemyAttackBase(enemy, target, targetLoc, damageResult1);
