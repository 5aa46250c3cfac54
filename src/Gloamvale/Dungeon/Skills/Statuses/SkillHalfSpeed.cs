using System.Collections;
using Pelvane.Gloamvale.ResourceModel;
using PvCommon.Audio;

namespace InGame;

public sealed class SkillHalfSpeed(Skill? skill, SkillOwner skillOwner) : SkillStatusBase(skill, skillOwner)
{
    protected override StatusType StatusType => StatusType.HalfSpeed;

    protected override IPlayList ApplyingEffectSe => SoundEffects.EffectStatusLower;

    protected override IPlayList AppliedSe => SoundEffects.EffectBadness;

    protected override IEnumerator ApplyingEffect(CharacterBase target) => SSEffect.Lower(target);
}
