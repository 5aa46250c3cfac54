/*
 * A blow is decided in one private Run, to which the public methods lead with or without the
 * attack animation. It draws whether the blow hits, calls the caller's action on a hit, and then
 * picks Hit or Miss as the routine to play. Hit draws the critical, calculates the damage and
 * passes it to Proc, which also settles the death. The order of these steps is also the order in
 * which the shared random source is used.
 */
using System.Collections;
using Pelvane.Gloamvale.ResourceModel;
using PvCommon.Randoms;

namespace InGame;

/// <summary>The player strikes a monster.</summary>
public static class ProcPlayerDirectAttack
{
    private const float VelmordModeDamageFactor = 1.2f;

    public static IEnumerator Run(Player player, Enemy target, MainSystem sys) => Run(player, target, isAlwaysHit: false, isAlwaysCritical: false, 1, sys);

    public static IEnumerator Run(
        Player player, Enemy target, bool isAlwaysHit, bool isAlwaysCritical, float damageFactor, MainSystem sys) =>
        Run(player, target, isAlwaysHit, isAlwaysCritical, damageFactor, isPlayAttackAnimation: true, null, sys);

    public static IEnumerator RunNoAttackAnimation(
        Player player, Enemy target, float damageFactor, Action<Enemy>? preActionOnHit, MainSystem sys) =>
        RunNoAttackAnimation(player, target, isAlwaysHit: false, isAlwaysCritical: false, damageFactor, preActionOnHit, sys);

    /// <summary>Only the blow; who calls shows the movement.</summary>
    public static IEnumerator RunNoAttackAnimation(
        Player player,
        Enemy target,
        bool isAlwaysHit,
        bool isAlwaysCritical,
        float damageFactor,
        Action<Enemy>? preActionOnHit,
        MainSystem sys) => Run(player, target, isAlwaysHit, isAlwaysCritical, damageFactor, isPlayAttackAnimation: false, preActionOnHit, sys);

    /// <summary>
    /// The setting is in percent and the ability in hundredths of a percent: 90 with an ability of
    /// 500 gives 9500 in 10000.
    /// </summary>
    public static bool DrawAttackHitProbability(Player player, int playerAttackHitProbability, RandomBase random) =>
        Utils.IsFirePermyriad(
            playerAttackHitProbability * 100 + player.GetAbilitySumValueOrDefault(AbilityType.AccuracyUp, 0), random);

    public static bool DrawCriticalHitProbability(Player player, int playerCriticalHitProbability, RandomBase random)
    {
        var probability = playerCriticalHitProbability * 100 + player.GetAbilitySumValueOrDefault(AbilityType.CriticalHitUp, 0);
        // This bonus comes on top of the general one, and only while IsAlertSatiety holds.
        if (player.IsAlertSatiety)
        {
            probability += player.GetAbilitySumValueOrDefault(AbilityType.CriticalHitUpDuringAlertSatiety, 0);
        }

        return Utils.IsFirePermyriad(probability, random);
    }

    private static IEnumerator Run(
        Player player,
        Enemy target,
        bool isAlwaysHit,
        bool isAlwaysCritical,
        float damageFactor,
        bool isPlayAttackAnimation,
        Action<Enemy>? preActionOnHit,
        MainSystem sys)
    {
        // The mode needs both blindness and the weapon's ability. It multiplies the caller's
        // factor, so 1.5 becomes 1.8.
        if (IsVelmordMode(player))
        {
            isAlwaysHit = true;
            damageFactor *= VelmordModeDamageFactor;
        }

        // A sure hit skips the draw altogether, so it takes nothing from the random source.
        var isHit = isAlwaysHit
            || DrawAttackHitProbability(player, sys.DungeonSettingMaster.PlayerAttackHitProbability, sys.Random);
        if (isHit)
        {
            // Runs before the critical and the damage are worked out, so what it changes on the
            // target can count in them. A miss never calls it.
            preActionOnHit?.Invoke(target);
        }

        // Both are iterators, so this only chooses; sounds, messages and draws inside them wait
        // until the blow is first advanced.
        var blow = isHit ? Hit(player, target, isAlwaysCritical, damageFactor, sys) : Miss(player, target, sys);
        yield return isPlayAttackAnimation
            ? sys.Parallel(
                CharacterUtils.SwingingDownFist(player, blow, sys), CharacterUtils.MoveDuringDirectAttack(player))
            : blow;
    }

    /// <summary>Some swords strike best in the dark.</summary>
    private static bool IsVelmordMode(Player player) =>
        player.IsBlindness && player.EquippedWeapon?.HasAbility(AbilityType.DemiHumanKiller) == true;

    private static IEnumerator Hit(Player player, Enemy target, bool isAlwaysCritical, float damageFactor, MainSystem sys)
    {
        var setting = sys.DungeonSettingMaster;
        var isCritical = isAlwaysCritical
            || DrawCriticalHitProbability(player, setting.PlayerCriticalHitProbability, sys.Random);
        var damage = DamageCalculator.CalcEnemyDamage(
            player, target, isCritical, setting.PlayerCriticalDamageCoefficient, damageFactor, sys.Random);
        // A metal body takes at most 1 from a common blow: 40 becomes 1 and 0 stays 0. A critical
        // one keeps its full damage.
        if (Utils.IsMetalBody(target) && !isCritical)
        {
            damage = Math.Min(1, damage);
        }

        sys.Play(SoundEffects.PlayerWeaponSwing);
        sys.PlaySeDamage(target, isCritical);
        sys.Msg.Damage(player, target, damage, isCritical);
        yield return Proc.DirectDamage(player, target, damage, isCritical, CauseType.PlayerDirectAttack, sys);
    }

    private static IEnumerator Miss(Player player, Enemy target, MainSystem sys)
    {
        sys.Msg.Miss(player);
        sys.Play(SoundEffects.PlayerAttackMiss);
        target.ShowDodge(player);
        // Started on its own and not yielded, so the attack doesn't wait for the popup to end.
        sys.StartRoutine(EffectAnim.PopupMiss(target));
        yield break;
    }
}
