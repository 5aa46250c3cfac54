/*
 * Notes the target's hit points, lets the base class strike, and may then add the HalfSpeed skill.
 */
using System.Collections;

namespace InGame;

/// <summary>Whoever survives the blow may be slower afterwards.</summary>
public sealed class SkillCrystalAttackAndHalfSpeed(Skill? skill, SkillOwner skillOwner) : SkillCrystalBlowBase(skill, skillOwner)
{
    protected override IEnumerator StrikeEnemy(Player player, Enemy target, MainSystem sys)
    {
        var old = target.Hp;
        yield return base.StrikeEnemy(player, target, sys);
        // Unchanged hit points count as a miss. Value2 is rolled last, only for a target not yet
        // slowed.
        if (target.Hp > 0 && target.Hp != old && !target.IsStatus(StatusType.HalfSpeed) && sys.IsFire(Value2))
        {
            yield return UseOther(SkillType.HalfSpeed, [Value1], target, sys);
        }
    }
}
