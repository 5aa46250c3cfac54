namespace Quarn;

/// <summary>Which graphics take the colour of a control's state. Its own target always does.</summary>
public enum TargetGraphicType
{
    /// <summary>All below the control.</summary>
    All = 0,

    TargetOnly = 1,

    /// <summary>Those that the control lists.</summary>
    IncludeTarget = 2,

    /// <summary>All below the control but those that it lists.</summary>
    ExcludeTarget = 3,
}
