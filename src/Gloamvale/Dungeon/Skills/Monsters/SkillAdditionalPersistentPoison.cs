/*
 * Turns the inherited persistent poison into an additional skill with silent failures.
 */
namespace InGame;

public sealed class SkillAdditionalPersistentPoison(Skill? skill, SkillOwner skillOwner)
    : SkillPersistentPoison(skill, skillOwner)
{
    public override bool IsAdditional => true;

    protected override bool IsFailureSilent => true;
}
