using System.Collections;
using Pelvane.Gloamvale.ResourceModel;
using PvCommon.Audio;

namespace InGame;

/// <summary>Monsters lose their skills; the player can't eat, drink, read or call up crystals.</summary>
public sealed class SkillSeal(Skill? skill, SkillOwner skillOwner) : SkillStatusBase(skill, skillOwner)
{
    protected override StatusType StatusType => StatusType.Seal;

    protected override IPlayList ApplyingEffectSe => SoundEffects.EffectStatusSeal;

    protected override IPlayList AppliedSe => SoundEffects.EffectBadness;

    protected override IEnumerator ApplyingEffect(CharacterBase target) => SSEffect.Seal(target);
}
