using System.Numerics;
using Quarn;

namespace PvCommon.UI.Controls;

/// <summary>A list of any length whose items differ in size, and which has views only for what the player sees.</summary>
public abstract class VirtualizingHorizontalOrVerticalListView : LayoutSelector
{
    /// <summary>The size that an item is taken to have until it has been shown.</summary>
    public float DefaultContentSize { get; init; } = 100;

    /// <summary>How far beyond both edges items have views.</summary>
    public float Margin { get; init; }

    public Vector2 ScrollRectNormalized => ScrollRect.NormalizedPosition;

    protected virtual bool CanUpdate => this.Exists() && Object.ActiveInHierarchy;
}
