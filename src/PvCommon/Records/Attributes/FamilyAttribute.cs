namespace GeneratedCommon;

/// <summary>Lists the kinds of an abstract record; the first one stands in for an unknown kind.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class FamilyAttribute(params Type[] kinds) : Attribute
{
    public Type[] Kinds { get; } = kinds;

    /// <summary>The enumeration that names the kinds, where their numbers should be typed as one.</summary>
    public Type? Discriminator { get; set; }
}
