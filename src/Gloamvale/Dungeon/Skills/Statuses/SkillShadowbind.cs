using System.Collections;
using Pelvane.Gloamvale.ResourceModel;
using PvCommon.Audio;

namespace InGame;

/// <summary>Pins somebody to the spot.</summary>
public sealed class SkillShadowbind(Skill? skill, SkillOwner skillOwner) : SkillStatusBase(skill, skillOwner)
{
    protected override StatusType StatusType => StatusType.Shadowbind;

    protected override IPlayList ApplyingEffectSe => SoundEffects.EffectStatusLower;

    protected override IPlayList AppliedSe => SoundEffects.EffectBadness2;

    protected override IEnumerator ApplyingEffect(CharacterBase target) => SSEffect.Lower(target);
}
