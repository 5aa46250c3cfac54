using System.Collections;
using Pelvane.Gloamvale.ResourceModel;
using PvCommon.Audio;

namespace InGame;

public sealed class SkillDeepSleep(Skill? skill, SkillOwner skillOwner) : SkillStatusBase(skill, skillOwner)
{
    protected override StatusType StatusType => StatusType.DeepSleep;

    protected override IPlayList ApplyingEffectSe => SoundEffects.EffectStatusDeepSleep;

    protected override IPlayList AppliedSe => SoundEffects.EffectSleep;

    protected override IEnumerator ApplyingEffect(CharacterBase target) => SSEffect.DeepSleep(target);
}
