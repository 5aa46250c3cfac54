namespace GeneratedCommon;

/// <summary>Lets a record, an alias or an enumeration travel in the fast format. A family's base decides for all its kinds.</summary>
/// <remarks>
/// For <c>Color</c> are generated: how it writes and reads itself, its hook <c>Color.Shapes</c>, and <c>ColorPse</c> with the
/// operations for one value, an optional one and arrays. Any other type brings its own <c>Shapes</c> and gets only these operations.
/// </remarks>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Struct | AttributeTargets.Enum, Inherited = false)]
public sealed class FastAttribute : Attribute;
