namespace GeneratedCommon.Repository;

/// <summary>One change of the player's state.</summary>
/// <param name="PropertyName">The state's property, spelled as it is there.</param>
/// <param name="Difference">A change argument for the property's type of item, an array of them, or nothing.</param>
public readonly record struct SyncDifferenceItem(string PropertyName, object? Difference);
