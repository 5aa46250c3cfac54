/*
 * A blast removes the items around its centre, hurts those involved and readies the next monsters
 * to explode. Execute settles the sender first, then the items, the player and the listed
 * monsters, and starts each damage routine as it goes. The flash, the quake and the new fuses then
 * run beside those routines, and Execute waits for them all before it looks for a capture.
 * InvolveEnemy and InvolvePlayer apply the damage, with amounts from CalcBlastDamage.
 */
using System.Collections;
using Pelvane.Gloamvale.ResourceModel;
using PvCommon.Randoms;

namespace InGame;

/// <summary>An explosion with all whom it hurts.</summary>
public static class ProcBlast
{
    private const float QuakeDuration = 0.25f;

    /// <summary>Destroys what lies around, hurts the given monsters and the player if it is near, and lights the next fuses.</summary>
    public static IEnumerator Execute(
        CharacterBase? sender,
        Loc senderLoc,
        Enemy[] involvedEnemies,
        Enemy[] secondaryBlastEnemies,
        DamageCause damageCause,
        BlastDamage senderDamage,
        BlastDamage playerInvolvedDamage,
        BlastDamage enemyInvolvedDamage,
        MainSystem sys)
    {
        // Each hurts somebody from its creation on, so their order is the order of the draws.
        List<CoroutineWrapper> damages = [];
        if (sender is Enemy enemy)
        {
            if (enemy.StrategyType == StrategyType.Blast)
            {
                yield return enemy.PlayOneShotSkill(enemy.Dir);
            }

            // A sender with the reduction ability is hurt like an involved monster and may
            // survive. Without it the sender disappears at once, except a boss, which takes
            // nothing from its own blast here.
            if (enemy.HasAbility(AbilityType.BlastReduction))
            {
                Start(InvolveEnemy(sender, enemy, damageCause, senderDamage, sys));
            }
            else if (!enemy.IsBoss)
            {
                enemy.Visible = false;
                enemy.OnDied(DeathCauseType.SelfDestruction, isItemDropPromised: false, sys);
            }
        }

        // Neighbors is joined with the centre itself, so an item under the sender is destroyed
        // too.
        foreach (var loc in senderLoc.Neighbors().Append(senderLoc))
        {
            if (sys.FindFieldItem(loc) is { } fieldItem)
            {
                sys.RemoveFieldItem(fieldItem);
            }
        }

        // A living player who caused the blast takes senderDamage wherever it stands. With no
        // sender the player is hurt only on the very cell of the blast; with a monster as sender,
        // when next to it. A player who is the sender but has no hit points left matches neither
        // branch.
        if (sender is Player { Hp: > 0 } player)
        {
            Start(InvolvePlayer(player, damageCause, senderDamage, sys));
        }
        else if (sender is null ? sys.Player.Loc == senderLoc : sender is Enemy && sender.IsNeighbor(sys.Player.Loc))
        {
            Start(InvolvePlayer(sys.Player, damageCause, playerInvolvedDamage, sys));
        }

        foreach (var involvedEnemy in involvedEnemies)
        {
            Start(InvolveEnemy(sender, involvedEnemy, damageCause, enemyInvolvedDamage, sys));
        }

        sys.Play(SoundEffects.EffectBlast);
        // The damage routines are already running by now; WaitAll only holds the end back until
        // the last has finished.
        yield return sys.Parallel(
            SSEffect.Blast(senderLoc, sys),
            CAction.QuakeScreen(QuakeDuration),
            ReadySecondaryBlast(secondaryBlastEnemies),
            CoroutineWrapper.WaitAll(damages));
        yield return sys.OnCaptureEnemyIfExists(isOwnerDied: false);

        void Start(IEnumerator damage) => damages.Add(new CoroutineWrapper(damage, sys));
    }

    /// <summary>
    /// The reduction is a percentage held between 0 and 100: 35 damage with 30 gives 24.5, cut to
    /// 24. A sum of 150 counts as 100 and still leaves 1 damage. Only a target that takes no damage
    /// gets 0, and it returns before GetDamage is handed the random source.
    /// </summary>
    public static int CalcBlastDamage(CharacterBase target, BlastDamage blastDamage, RandomBase random)
    {
        if (target.TakesNoDamage)
        {
            return 0;
        }

        var damage = blastDamage.GetDamage(target, random);
        var reduction = Math.Clamp(target.GetAbilitySumValueOrDefault(AbilityType.BlastReduction, 0), 0, 100);
        return Math.Max(1, (int)(damage - damage * reduction / 100.0));
    }

    public static IEnumerator InvolveEnemy(
        CharacterBase? sender, Enemy involvedEnemy, DamageCause cause, BlastDamage blastDamage, MainSystem sys)
    {
        // A deadly blast kills outright unless the monster has the reduction ability; then it
        // takes calculated damage like that of a common blast. This way passes through Proc with
        // isLostExp, so a player gains no experience from the kill.
        if (!blastDamage.IsDeath || involvedEnemy.HasAbility(AbilityType.BlastReduction))
        {
            var damage = involvedEnemy.IsMetalKingSlime ? 1 : CalcBlastDamage(involvedEnemy, blastDamage, sys.Random);
            sys.Msg.Damage(involvedEnemy, damage);
            yield return Proc.DamageBySkill(sender, involvedEnemy, damage, cause, isLostExp: true, sys);
            yield break;
        }

        // The full MaxHp is dealt, so the present hit points don't matter. The death is settled
        // right here and not in DieIf, hence no experience and no defeat message.
        involvedEnemy.DamageHp(involvedEnemy.MaxHp, cause, sys.Random);
        involvedEnemy.ShowHit(null);
        yield return involvedEnemy.ActionDamage(involvedEnemy.Dir, isWakeUpDeepSleep: true);
        if (!involvedEnemy.IsBoss)
        {
            yield return CAction.DeadEnemy(involvedEnemy);
        }

        involvedEnemy.OnDied(DeathCauseType.DestructionInvolved, isItemDropPromised: false, sys);
    }

    public static IEnumerator InvolvePlayer(Player player, DamageCause cause, BlastDamage blastDamage, MainSystem sys)
    {
        // The amount is fixed before the animation, because the popup has to show it. For a player
        // who takes no damage it is 0, and the popup still plays.
        var damage = CalcBlastDamage(player, blastDamage, sys.Random);
        player.ShowHit(null);
        yield return player.ActionDamageWithPopup(damage, isCritical: false, isWakeUpDeepSleep: false, sys);
        player.DamageHp(damage, cause, sys.Random);
    }

    /// <summary>The next ones forget everything else, but not that they were fed.</summary>
    private static IEnumerator ReadySecondaryBlast(Enemy[] secondaryBlastEnemies)
    {
        foreach (var enemy in secondaryBlastEnemies)
        {
            enemy.RemoveStatusAll(StatusType.EnemyCaptureSuccessRateUp, StatusType.EnemyCaptureSuccessPromise);
            enemy.ReadyBlast();
        }

        // The lone yield makes this an iterator, so the fuses are lit when the routine is first
        // advanced and not when it is called.
        yield break;
    }
}
