/*
 * Strikes whatever enemy FindAhead returns, and swings at the air if there is none. The short
 * overloads of PlayerAlwaysHitAttack all end in the one with every option, and Use enters with
 * Value1 as a percentage, so 150 gives a factor of 1.5.
 */
using System.Collections;

namespace InGame;

/// <summary>Never misses.</summary>
public sealed class SkillCrystalAttackFront(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    public static IEnumerator PlayerAlwaysHitAttack(Player player, MainSystem sys) => PlayerAlwaysHitAttack(player, damageFactor: 1, sys);

    public static IEnumerator PlayerAlwaysHitAttack(Player player, float damageFactor, MainSystem sys) =>
        PlayerAlwaysHitAttack(player, isAlwaysHit: true, isAlwaysCritical: false, damageFactor, sys);

    /// <summary>
    /// A bool as second argument picks this overload, a number the one above.
    /// </summary>
    public static IEnumerator PlayerAlwaysHitAttack(Player player, bool isAlwaysCritical, MainSystem sys) =>
        PlayerAlwaysHitAttack(player, isAlwaysHit: true, isAlwaysCritical, damageFactor: 1, sys);

    /// <summary>Strikes the monster ahead, or the air.</summary>
    public static IEnumerator PlayerAlwaysHitAttack(Player player, bool isAlwaysHit, bool isAlwaysCritical, float damageFactor, MainSystem sys)
    {
        yield return SkillTargets.FindAhead(player, sys) is { } target
            ? ProcPlayerDirectAttack.Run(player, target, isAlwaysHit, isAlwaysCritical, damageFactor, sys)
            : ProcPlayerSwing.Run(player, sys);
    }

    public override IEnumerator Use(CharacterBase sender, MainSystem sys) => PlayerAlwaysHitAttack((Player)sender, Value1 / 100f, sys);
}
