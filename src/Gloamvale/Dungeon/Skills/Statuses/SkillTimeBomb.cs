using System.Collections;
using Pelvane.Gloamvale.ResourceModel;
using PvCommon.Audio;

namespace InGame;

/// <summary>Whoever carries the bomb explodes when the turns are over.</summary>
public sealed class SkillTimeBomb(Skill? skill, SkillOwner skillOwner) : SkillStatusBase(skill, skillOwner)
{
    protected override StatusType StatusType => StatusType.TimeBomb;

    protected override SkillWays Ways => SkillWays.Use | SkillWays.Hit;

    protected override IPlayList ApplyingEffectSe => SoundEffects.EffectStatusDeepSleep;

    protected override IEnumerator ApplyingEffect(CharacterBase target) => SSEffect.TimeBomb(target);
}
