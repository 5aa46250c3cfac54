using Pelvane.Gloamvale;

namespace InGame;

/// <summary>Pushes the target away.</summary>
public sealed class SkillThrust(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner);
