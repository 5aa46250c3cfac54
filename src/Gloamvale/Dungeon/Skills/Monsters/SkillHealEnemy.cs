/*
 * Casts and then heals the target through the CureHp skill, while the walk pose returns. The sound
 * depends on the sender's picture.
 */
using System.Collections;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

public sealed class SkillHealEnemy(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    private const int HealFrame = 3;
    public override IEnumerator Apply(Enemy sender, CharacterBase target, MainSystem sys)
    {
        sys.Play(sender.ImageId == EnemyPicture.SlimeHealer ? SoundEffects.EnemyBodyAttack : SoundEffects.EnemyHealSkill);
        yield return sender.StartSkill(HealFrame);
        // Drawn once from Value2 and Value3, after the cast frame.
        var amount = Utils.RandomRange(Value2, Value3, sys.Random);
        yield return sys.Parallel(UseOther(SkillType.CureHp, [amount], target, sys), sender.RestoreWalkAnimation());
    }
}
