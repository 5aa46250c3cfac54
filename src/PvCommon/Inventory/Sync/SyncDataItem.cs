namespace GeneratedCommon.Repository;

/// <summary>The whole new value of one property of the player's state.</summary>
public readonly record struct SyncDataItem(string PropertyName, object? Item);
