namespace PvCommon.UI.Controls;

/// <summary>When a list destroys views that it no longer shows.</summary>
public enum ItemRecyclingMode
{
    /// <summary>Never: they wait for new elements.</summary>
    Recycling = 0,

    ClearWhenEmpty = 1,

    /// <summary>After every change.</summary>
    Clear = 2,
}
