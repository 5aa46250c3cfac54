namespace Pelvane.Gloamvale;

/// <summary>What an enemy shows before its skill takes effect.</summary>
public enum SkillMotionType
{
    /// <summary>The skill has a motion of its own.</summary>
    OnlyPlay,
    /// <summary>It looks like a normal attack.</summary>
    Attack,
    /// <summary>The effect shows itself.</summary>
    Delegated,
}
