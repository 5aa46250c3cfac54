using System.Collections;
using Pelvane.Gloamvale.ResourceModel;
using PvCommon.Audio;

namespace InGame;

/// <summary>Poisons for many turns.</summary>
public class SkillPersistentPoison(Skill? skill, SkillOwner skillOwner) : SkillStatusBase(skill, skillOwner)
{
    protected sealed override StatusType StatusType => StatusType.PersistentPoison;

    protected sealed override IPlayList ApplyingEffectSe => SoundEffects.EffectStatusPoison;

    protected sealed override IPlayList AppliedSe => SoundEffects.PlayerMagicalAttack;

    protected sealed override IEnumerator ApplyingEffect(CharacterBase target) => SSEffect.PersistentPoison(target);
}
