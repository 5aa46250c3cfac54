namespace PvCommon.UI.Controls;

/// <summary>What happens to a list's views when its source says that everything may have changed.</summary>
public enum CollectionResetMode
{
    ResetAll = 0,

    /// <summary>Elements that are still there keep their views.</summary>
    ResetIfDataContextChanged = 1,
}
