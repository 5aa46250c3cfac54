using System.Collections;
using Pelvane.Gloamvale.ResourceModel;
using PvCommon.Audio;

namespace InGame;

public sealed class SkillInvincible(Skill? skill, SkillOwner skillOwner) : SkillBoonBase(skill, skillOwner)
{
    protected override StatusType StatusType => StatusType.Invincible;

    protected override IPlayList ApplyingEffectSe => SoundEffects.EffectStatusInvincible;

    protected override IEnumerator ApplyingEffect(CharacterBase target) => SSEffect.Invincible(target);
}
