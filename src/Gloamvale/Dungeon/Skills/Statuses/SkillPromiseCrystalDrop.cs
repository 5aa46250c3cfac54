namespace InGame;

/// <summary>The monster will leave a crystal behind.</summary>
public sealed class SkillPromiseCrystalDrop(Skill? skill, SkillOwner skillOwner) : SkillStatusBase(skill, skillOwner)
{
    protected override StatusType StatusType => StatusType.PromiseCrystalDrop;

    protected override bool CanAffect(CharacterBase target) => target is not Player;
}
