namespace PvCommon.Audio;

/// <summary>What a new play list does to what already plays.</summary>
public enum EnsembleMode
{
    /// <summary>It joins in.</summary>
    None = 0,

    /// <summary>If it plays already, that goes on instead.</summary>
    Ignore = 1,

    /// <summary>If anything plays in its category, that goes on instead.</summary>
    IgnoreInCategory = 2,

    /// <summary>It takes the place of itself.</summary>
    Replace = 3,

    /// <summary>It takes the place of everything in its category.</summary>
    ReplaceInCategory = 4,

    /// <summary>It takes the place of the others in its category, and goes on if it plays already.</summary>
    IgnoreOrReplaceInCategory = 5,

    /// <summary>If it plays already, that starts over.</summary>
    Rewind = 6,

    /// <summary>It takes the place of the others in its category, and starts over if it plays already.</summary>
    RewindInCategory = 7,
}
