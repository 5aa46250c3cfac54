namespace InGame;

/// <summary>What lessens a skill's damage, and what it breaks.</summary>
[Flags]
public enum SkillDamageAttribute
{
    None = 0,
    Fire = 1,
    Ice = 2,
    Thunder = 8,
    MetalBodyDefenseBreak = 16,
}
