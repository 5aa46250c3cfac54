/*
 * Plays a swing sound and leaves the rest to the inherited Strike, with the lightning at frame 5
 * of the pose.
 */
using System.Collections;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

public sealed class SkillShamanAttack(Skill? skill, SkillOwner skillOwner) : SkillLightningBase(skill, skillOwner)
{
    public override IEnumerator Apply(Enemy sender, CharacterBase target, MainSystem sys)
    {
        sys.Play(SoundEffects.EnemyAttackSwing);
        yield return Strike(sender, target, strikeFrame: 5, sys);
    }
}
