/*
 * Casts, then applies the HalfSpeed skill to the target with Value1 as its value, while the walk
 * pose returns. No damage is dealt here.
 */
using System.Collections;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

/// <summary>Slows the target down.</summary>
public sealed class SkillPinkQueenSlime(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    private const int CastFrame = 12;

    public override IEnumerator Apply(Enemy sender, CharacterBase target, MainSystem sys)
    {
        sys.Play(SoundEffects.PlayerWand);
        yield return sender.StartSkill(CastFrame);
        yield return sys.Parallel(UseOther(SkillType.HalfSpeed, [Value1], target, sys), sender.RestoreWalkAnimation());
    }
}
