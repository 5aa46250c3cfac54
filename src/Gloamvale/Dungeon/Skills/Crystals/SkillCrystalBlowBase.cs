/*
 * Use looks for an enemy ahead and passes it to Strike, which swings at the air for null and
 * otherwise calls StrikeEnemy. Subclasses override StrikeEnemy to change the blow, or Use to add
 * steps around it.
 */
using System.Collections;

namespace InGame;

/// <summary>Strikes the monster ahead, or the air.</summary>
public abstract class SkillCrystalBlowBase(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    public override IEnumerator Use(CharacterBase sender, MainSystem sys)
    {
        var player = (Player)sender;
        yield return Strike(player, SkillTargets.FindAhead(player, sys), sys);
    }

    protected IEnumerator Strike(Player player, Enemy? target, MainSystem sys) =>
        target is null ? ProcPlayerSwing.Run(player, sys) : StrikeEnemy(player, target, sys);

    /// <summary>An ordinary blow, which may miss.</summary>
    protected virtual IEnumerator StrikeEnemy(Player player, Enemy target, MainSystem sys) =>
        ProcPlayerDirectAttack.Run(player, target, sys);
}
