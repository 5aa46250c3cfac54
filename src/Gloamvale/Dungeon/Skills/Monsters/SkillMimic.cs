namespace InGame;

/// <summary>Marks a monster that looks like an item.</summary>
public sealed class SkillMimic(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner);
