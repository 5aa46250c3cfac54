using System.Collections;
using PvCommon.Audio;

namespace InGame;

/// <summary>Nobody sees the player any more.</summary>
public sealed class SkillStealth(Skill? skill, SkillOwner skillOwner) : SkillStatusBase(skill, skillOwner)
{
    protected override StatusType StatusType => StatusType.Stealth;

    protected override SkillWays Ways => SkillWays.Use;

    protected override IPlayList? ApplyingEffectSe => null;

    protected override IEnumerator ApplyingEffect(CharacterBase target) => Nothing();
}
