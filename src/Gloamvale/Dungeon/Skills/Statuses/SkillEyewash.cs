using System.Collections;
using Pelvane.Gloamvale.ResourceModel;
using PvCommon.Audio;

namespace InGame;

/// <summary>Lets the player see traps and ghosts.</summary>
public sealed class SkillEyewash(Skill? skill, SkillOwner skillOwner) : SkillBoonBase(skill, skillOwner)
{
    protected override StatusType StatusType => StatusType.Eyewash;

    protected override IPlayList? ApplyingEffectSe => null;

    protected override IPlayList AppliedSe => SoundEffects.EffectEyeWash;

    protected override IEnumerator ApplyingEffect(CharacterBase target) => Nothing();
}
