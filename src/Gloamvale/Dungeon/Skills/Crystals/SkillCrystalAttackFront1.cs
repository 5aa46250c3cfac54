/*
 * Gathers the enemies on the Value1 cells ahead and strikes them all in parallel during one swing,
 * at Value2 percent.
 */
using System.Collections;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

/// <summary>A slash along a line, which no wall stops.</summary>
public sealed class SkillCrystalAttackFront1(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    public override IEnumerator Use(CharacterBase sender, MainSystem sys)
    {
        if (sender is not Player player)
        {
            yield break;
        }

        // A negative count would make Range throw, so it becomes 0 and the swing hits nobody.
        // Distinct keeps an enemy found in several cells from being struck more than once.
        var targets = Enumerable.Range(1, Math.Max(0, Value1))
            .Select(step => sys.FindEnemy(player.Loc.Forward(player.Dir, step)))
            .CollectNotNull()
            .Distinct();
        var blows = targets.Select(target => ProcPlayerDirectAttack.RunNoAttackAnimation(player, target, Value2 / 100f, null, sys));
        yield return CharacterUtils.SwingingDownFistWithEffect(
            player,
            sys.Parallel([.. blows]),
            position => SSEffect.GetCrystalHardSlash(position, Value3),
            SoundEffects.CrystalAttackFront1_3,
            sys);
    }
}
