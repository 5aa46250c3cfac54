/*
 * Strikes the target ahead a number of times drawn from Value1 and Value2, but at least once.
 */
using System.Collections;

namespace InGame;

/// <summary>Several blows, until the monster falls.</summary>
public sealed class SkillCrystalSuccessiveAttack(Skill? skill, SkillOwner skillOwner) : SkillCrystalBlowBase(skill, skillOwner)
{
    public override IEnumerator Use(CharacterBase sender, MainSystem sys)
    {
        var player = (Player)sender;
        var count = Math.Max(1, Utils.RandomRange(Value1, Value2, sys.Random));
        var target = SkillTargets.FindAhead(player, sys);
        // A null target doesn't match the pattern, so blows at nothing run to the full count.
        for (var i = 0; i < count && target is not { Hp: < 1 }; i++)
        {
            yield return Strike(player, target, sys);
        }
    }
}
