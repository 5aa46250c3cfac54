namespace InGame;

/// <summary>How a skill can reach somebody.</summary>
[Flags]
public enum SkillWays
{
    /// <summary>Whoever uses it gets it.</summary>
    Use = 1,

    /// <summary>Thrown, or by a wand.</summary>
    Hit = 2,

    /// <summary>From a monster.</summary>
    Apply = 4,

    All = Use | Hit | Apply,
}
