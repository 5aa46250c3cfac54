using Pelvane.Gloamvale;

namespace InGame;

/// <summary>The explosion of a bomb that the player carries.</summary>
public sealed class SkillSelfDestruction(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner);
