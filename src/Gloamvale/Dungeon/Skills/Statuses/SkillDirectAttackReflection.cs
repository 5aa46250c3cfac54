using System.Collections;
using Pelvane.Gloamvale.ResourceModel;
using PvCommon.Audio;

namespace InGame;

/// <summary>A part of every blow returns to who dealt it.</summary>
public sealed class SkillDirectAttackReflection(Skill? skill, SkillOwner skillOwner) : SkillStatusBase(skill, skillOwner)
{
    protected override StatusType StatusType => StatusType.DirectAttackReflection;

    protected override SkillWays Ways => SkillWays.Use;

    protected override IPlayList ApplyingEffectSe => SoundEffects.EffectStatusInvincible;

    protected override IEnumerator ApplyingEffect(CharacterBase target) => SSEffect.Invincible(target);
}
