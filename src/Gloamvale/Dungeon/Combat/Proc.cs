using System.Collections;

namespace InGame;

/// <summary>All damage goes through here, whoever deals it, with the death and the experience that follow.</summary>
public static class Proc
{
    public static IEnumerator DirectDamage(
        Player player, CharacterBase target, int damage, bool isCritical, CauseType causeType, MainSystem sys) =>
        throw new NotImplementedException();

    public static IEnumerator DirectDamage(Enemy enemy, CharacterBase target, int damage, MainSystem sys) =>
        throw new NotImplementedException();

    public static IEnumerator DamageByItemThrowing(
        Player player, CharacterBase target, int damage, int itemMasterId, MainSystem sys) => throw new NotImplementedException();

    public static IEnumerator DamageBySkill(
        CharacterBase? sender, CharacterBase target, int damage, SkillOwner skillOwner, MainSystem sys) =>
        throw new NotImplementedException();

    public static IEnumerator DamageBySkill(
        CharacterBase? sender, CharacterBase target, int damage, DamageCause cause, bool isLostExp, MainSystem sys) =>
        throw new NotImplementedException();

    /// <summary>Damage that nobody dealt.</summary>
    public static IEnumerator DamageSpecial(CharacterBase target, int damage, DamageCause cause, MainSystem sys) =>
        throw new NotImplementedException();

    public static IEnumerator DamageByDirectAttackReflection(Player player, CharacterBase target, int damage, MainSystem sys) =>
        throw new NotImplementedException();

    public static bool DrawWakeUpDeepSleepProbability(CharacterBase target, MainSystem sys) => throw new NotImplementedException();

    public static DeathCauseType ToDeathCauseType(CharacterBase? attacker, DamageCause cause) =>
        throw new NotImplementedException();

    public static IEnumerator DieIf(
        CharacterBase? attacker, CharacterBase target, bool isLostExp, DamageCause cause, MainSystem sys) =>
        throw new NotImplementedException();

    public static IEnumerator ReflectDirectDamageIf(
        CharacterBase attacker, CharacterBase defender, int[] damages, MainSystem sys) => throw new NotImplementedException();

    public static IEnumerator EffectPopupResist(CharacterBase target, MainSystem sys, bool isShowLogMessage) =>
        throw new NotImplementedException();

    public static IEnumerator Elixir(CharacterBase? target, MainSystem sys) => throw new NotImplementedException();

    public static IEnumerator CurseEquipment(Player player, MainSystem sys) => throw new NotImplementedException();

    public static IEnumerator TryTransformEnemy(
        CharacterBase? sourceCharacter, EnemyTransformationType enemyTransformationType, MainSystem sys) =>
        throw new NotImplementedException();

    public static IEnumerator TryTransformEnemySpecifically(
        CharacterBase? sourceCharacter, int targetEnemyMasterId, MainSystem sys) => throw new NotImplementedException();
}
