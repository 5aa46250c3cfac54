namespace InGame;

/// <summary>The skill of what has none.</summary>
public sealed class SkillNone(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner);
