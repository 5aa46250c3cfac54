using System.Collections;

namespace InGame;

/// <summary>More damage taken, and more experience for it.</summary>
public sealed class SkillAdversity(Skill? skill, SkillOwner skillOwner) : SkillStatusBase(skill, skillOwner)
{
    protected override StatusType StatusType => StatusType.Adversity;

    protected override IEnumerator ApplyingEffect(CharacterBase target) => SSEffect.Adversity(target);
}
