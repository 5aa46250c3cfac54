using System.Collections;
using Pelvane.Gloamvale.ResourceModel;
using PvCommon.Audio;

namespace InGame;

/// <summary>The player and monsters each have their own number of turns.</summary>
public sealed class SkillBlindness(Skill? skill, SkillOwner skillOwner) : SkillStatusBase(skill, skillOwner)
{
    protected override StatusType StatusType => StatusType.Blindness;

    protected override SkillWays Ways => SkillWays.Use | SkillWays.Hit;

    protected override IPlayList ApplyingEffectSe => SoundEffects.EffectStatusBlindness;

    protected override IPlayList AppliedSe => SoundEffects.EffectBadness2;

    protected override IEnumerator ApplyingEffect(CharacterBase target) => SSEffect.Blindness(target);

    protected override StatusParams CreateStatusParams(CharacterBase target) => new(target is Player ? Value1 : Value2);
}
