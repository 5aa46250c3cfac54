using Pelvane.Gloamvale;

namespace InGame;

/// <summary>Makes the skill that a master record names.</summary>
public static class SkillFactory
{
    // Skills that items, traps and monsters can't have by themselves are missing here: others make them.
    private static readonly Dictionary<SkillType, Func<Skill, SkillOwner, SkillBase>> Constructors = new()
    {
        [SkillType.None] = static (skill, owner) => new SkillNone(skill, owner),
    };

    public static SkillBase Create(Skill? skill, SkillOwner skillOwner)
    {
        if (skill is null)
        {
            return new SkillNone(null, skillOwner);
        }

        return Constructors.TryGetValue(skill.Id, out var create)
            ? create(skill, skillOwner)
            : new SkillNone(new Skill { Id = SkillType.None }, skillOwner);
    }
}
