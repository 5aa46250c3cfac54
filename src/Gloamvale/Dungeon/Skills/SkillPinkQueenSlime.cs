using Pelvane.Gloamvale;

namespace InGame;

/// <summary>Slows the target down.</summary>
public sealed class SkillPinkQueenSlime(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner);
