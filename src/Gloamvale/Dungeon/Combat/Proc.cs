/*
 * Damage to a character runs through one private routine, Damage, which the public methods reach
 * with their own cause, wake-up and experience settings. It lowers the hit points, shows the hit,
 * and then lets DieIf settle a monster's death and reward the player through ObtainExp. Direct
 * blows and thrown items go by way of DamageAndWake, which draws at once whether a deep sleeper
 * wakes; skills, reflection and ownerless damage never wake one through this draw.
 * ReflectDirectDamageIf feeds part of a monster's blows back into the same path.
 */
using System.Collections;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

/// <summary>All damage goes through here, whoever deals it, with the death and the experience that follow.</summary>
public static partial class Proc
{
    public static IEnumerator DirectDamage(
        Player player, CharacterBase target, int damage, bool isCritical, CauseType causeType, MainSystem sys)
    {
        // The ability against division counts only for the player's direct attack; with another
        // causeType the attribute stays None even if the player has it.
        var attribute = causeType == CauseType.PlayerDirectAttack && player.HasAbility(AbilityType.DisallowEnemyDivision)
            ? CauseAttribute.DisallowEnemyDivision
            : CauseAttribute.None;
        return DamageAndWake(player, target, damage, isCritical, new DamageCause(causeType, 0, attribute), sys);
    }

    public static IEnumerator DirectDamage(Enemy enemy, CharacterBase target, int damage, MainSystem sys) =>
        DamageAndWake(enemy, target, damage, isCritical: false, new DamageCause(CauseType.Enemy, enemy.Id), sys);

    public static IEnumerator DamageByItemThrowing(
        Player player, CharacterBase target, int damage, int itemMasterId, MainSystem sys) =>
        DamageAndWake(player, target, damage, isCritical: false, new DamageCause(CauseType.PlayerItemThrowing, itemMasterId), sys);

    public static IEnumerator DamageBySkill(
        CharacterBase? sender, CharacterBase target, int damage, SkillOwner skillOwner, MainSystem sys) =>
        DamageBySkill(sender, target, damage, skillOwner.ToDamageCause(), isLostExp: false, sys);

    /// <summary>
    /// With isLostExp a player's kill is still announced, but with 0 experience, and ObtainExp is
    /// skipped.
    /// </summary>
    public static IEnumerator DamageBySkill(
        CharacterBase? sender, CharacterBase target, int damage, DamageCause cause, bool isLostExp, MainSystem sys) =>
        Damage(sender, target, damage, isCritical: false, cause, isWakeUpDeepSleep: false, isLostExp, sys);

    /// <summary>Damage that nobody dealt.</summary>
    public static IEnumerator DamageSpecial(CharacterBase target, int damage, DamageCause cause, MainSystem sys) =>
        Damage(null, target, damage, isCritical: false, cause, isWakeUpDeepSleep: false, isLostExp: false, sys);

    /// <summary>
    /// The player is passed as the sender, so a monster that dies of its own returned blow yields
    /// experience like any other kill.
    /// </summary>
    public static IEnumerator DamageByDirectAttackReflection(Player player, CharacterBase target, int damage, MainSystem sys) =>
        Damage(player, target, damage, isCritical: false, new DamageCause(CauseType.EnemyDirectAttackReflection, 0), isWakeUpDeepSleep: false, isLostExp: false, sys);

    /// <summary>Pain may wake the player even from deep sleep.</summary>
    public static bool DrawWakeUpDeepSleepProbability(CharacterBase target, MainSystem sys) =>
        target is not Enemy
        && target.IsStatus(StatusType.DeepSleep)
        && sys.IsFire(sys.DungeonSettingMaster.DeepSleepWakeUpProbability);

    /// <summary>
    /// Poison wins over whoever is named as attacker. A null attacker counts as Enemy, since only a
    /// Player gives DeathCauseType.Player.
    /// </summary>
    public static DeathCauseType ToDeathCauseType(CharacterBase? attacker, DamageCause cause)
    {
        if (cause.Type == CauseType.Poison)
        {
            return DeathCauseType.Poison;
        }

        return attacker is Player ? DeathCauseType.Player : DeathCauseType.Enemy;
    }

    /// <summary>Settles the death of a monster without hit points. The player's is the run's affair.</summary>
    public static IEnumerator DieIf(
        CharacterBase? attacker, CharacterBase target, bool isLostExp, DamageCause cause, MainSystem sys)
    {
        if (target is not Enemy enemy || target.Hp > 0)
        {
            yield break;
        }

        // The last boss has a death scene of its own.
        if (!enemy.IsBoss || sys.CountEnemies(IsRealBoss) != 1)
        {
            // For an ordinary monster this stays false. A boss that falls while the count of real
            // ones is not 1 is marked, so IsRealBoss no longer counts it. Of two real bosses the
            // first is marked and gets the common death; the count is then 1 for the second, which
            // skips this block.
            enemy.IsPseudoBoss = enemy.IsBoss;
            sys.Play(SoundEffects.EnemyDie);
            yield return CAction.DeadEnemy(enemy);
        }

        enemy.OnDied(ToDeathCauseType(attacker, cause), cause.IsItemDropPromised, sys);
        // The order of the cases matters: the lost experience must be tested before the plain
        // Player case. A monster that killed itself matches none of them and leaves no message.
        switch (attacker)
        {
            case Player when isLostExp:
                sys.Msg.DieEnemy(enemy, 0);
                break;
            case Player player:
                ObtainExp(player, enemy, sys);
                break;
            case null:
                sys.MessageFormat(TermDefinition.DungeonPage.DefeatPlayerMessageFormat, enemy.Name);
                break;
            case not null when attacker != enemy:
                sys.MessageFormat(TermDefinition.DungeonPage.MonsterDefeatMonsterMessageFormat, enemy.Name);
                break;
        }
    }

    /// <summary>Returns a part of a monster's blows on the player, if the player's status does that.</summary>
    public static IEnumerator ReflectDirectDamageIf(
        CharacterBase attacker, CharacterBase defender, int[] damages, MainSystem sys)
    {
        // The reflection needs a living player with a percentage set. A player who takes no damage
        // reflects nothing, and an empty list of blows would leave only the closing steps.
        if (attacker is not Enemy
            || defender is not Player { Hp: > 0, DirectDamageReflectionValue: { } percent } player
            || player.TakesNoDamage
            || damages.Length == 0)
        {
            yield break;
        }

        // Kept because a kill inside the loop can raise the level by way of ObtainExp. The
        // level-up is then shown once, after the loop.
        var oldLevel = player.LevelValue;
        var headline = string.Format(TermDefinition.DungeonPage.ReflectionDamageHeadFormat, player.Name) + "\r\n";
        foreach (var damage in damages)
        {
            // Rounds half up and never gives less than 1: 10 damage at 25 percent is 2.5 and
            // returns 3, while 1 damage at 10 percent is 0.1, rounds to 0 and still returns 1.
            var value = Math.Max(1, (int)(damage * percent / 100.0 + 0.5));
            if (Utils.IsMetalBody(attacker))
            {
                // The value is at least 1 already, so a metal body takes exactly 1 for each blow.
                value = Math.Min(1, value);
            }

            sys.PlaySeDamage(attacker, isCritical: false);
            sys.Message(headline + string.Format(
                TermDefinition.DungeonPage.ReflectionDamageValueFormat, MessageManager.MessageDamage(value)));
            // Only the first message carries the headline; later blows show just their value.
            headline = "";
            yield return DamageByDirectAttackReflection(player, attacker, value, sys);
            yield return new WaitForSeconds(0.1f);
            // DieIf looks only at the hit points, so a further blow on a dead monster would settle
            // its death and pay its experience again.
            if (attacker.Hp < 1)
            {
                break;
            }
        }

        if (player.LevelValue > oldLevel)
        {
            sys.MessageFormat(TermDefinition.DungeonPage.LevelUpMessageFormat, player.Name, player.LevelValue);
            sys.Play(SoundEffects.PlayerLevelUp);
            yield return player.ActionLevelUp();
        }

        sys.PassiveEnemyActionIf();
        yield return sys.OnCaptureEnemyIfExists(isOwnerDied: false);
    }

    /// <summary>
    /// DieIf counts with this to tell whether the last boss is falling; those it has marked drop
    /// out.
    /// </summary>
    private static bool IsRealBoss(Enemy enemy) => enemy is { IsBoss: true, IsPseudoBoss: false };

    // The wake-up is drawn when the blow is settled, not when its picture begins: replays count on this order.
    private static IEnumerator DamageAndWake(
        CharacterBase sender, CharacterBase target, int damage, bool isCritical, DamageCause cause, MainSystem sys) =>
        Damage(sender, target, damage, isCritical, cause, DrawWakeUpDeepSleepProbability(target, sys), isLostExp: false, sys);

    private static IEnumerator Damage(
        CharacterBase? sender,
        CharacterBase target,
        int damage,
        bool isCritical,
        DamageCause cause,
        bool isWakeUpDeepSleep,
        bool isLostExp,
        MainSystem sys)
    {
        if (target is Player { TakesNoDamage: true })
        {
            // Only the amount is dropped: the hit and its popup are still shown, with 0.
            damage = 0;
        }

        // The hit points fall before the animation, so the direction below and DieIf at the end
        // both see the new value.
        target.DamageHp(damage, cause, sys.Random);

        // Who can't see staggers anywhere.
        var walkDir = target is Enemy { Hp: > 0, IsBlindness: true } ? Dirs.RandomDir(sys.Random) : target.Dir;
        target.ShowHit(sender, isCritical);
        yield return target.ActionDamageWithPopup(damage, isCritical, isWakeUpDeepSleep, target.Dir, walkDir, sys);
        yield return DieIf(sender, target, isLostExp, cause, sys);
    }

    /// <summary>
    /// The table is asked with the new total, and the player is given the difference in levels: a
    /// player at level 5 whose total reaches level 7 gets 2. The message shows the experience after
    /// magnification.
    /// </summary>
    private static void ObtainExp(Player player, Enemy enemy, MainSystem sys)
    {
        var exp = player.CalcExpMagnification(enemy.Exp);
        sys.Msg.DieEnemy(enemy, exp);
        var (level, expGauge, attackBaseValue) = sys.MasterGetter.PlayerExpTable.CalcExpInfo(exp + player.Exp);
        player.ObtainExp(exp, level - player.LevelValue, expGauge, attackBaseValue, sys.Random);
    }
}
