using System.Collections;
using Pelvane.Gloamvale.ResourceModel;
using PvCommon.Audio;

namespace InGame;

public sealed class SkillConfusion(Skill? skill, SkillOwner skillOwner) : SkillStatusBase(skill, skillOwner)
{
    protected override StatusType StatusType => StatusType.Confusion;

    protected override IPlayList ApplyingEffectSe => SoundEffects.EffectStatusConfusion;

    protected override IPlayList AppliedSe => SoundEffects.EffectBadness;

    protected override IEnumerator ApplyingEffect(CharacterBase target) => SSEffect.Confusion(target);
}
