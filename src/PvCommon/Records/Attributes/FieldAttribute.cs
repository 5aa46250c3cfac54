namespace GeneratedCommon;

/// <summary>A stored property and its position, which is the file format: never renumber a released one.</summary>
[AttributeUsage(AttributeTargets.Property, Inherited = false)]
public sealed class FieldAttribute(int position) : Attribute
{
    public int Position { get; } = position;

    /// <summary>The key in text formats, where it isn't the property's name in snake case.</summary>
    public string? Name { get; set; }

    /// <summary>Whether text formats that leave out empty arrays still write this one.</summary>
    public bool ArrayRequired { get; set; }
}
