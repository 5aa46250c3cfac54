namespace PvCommon.UI.Controls;

/// <summary>An item that has just got its view: before the row that stays in place, after it, or that row itself (null).</summary>
public readonly record struct VirtualizingItemInfo(VirtualizingListItem Item, bool? IsFrontIndex);
