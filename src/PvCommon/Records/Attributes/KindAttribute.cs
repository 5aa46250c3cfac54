namespace GeneratedCommon;

/// <summary>The number that tells a record from its siblings in the same family.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class KindAttribute(int discriminator) : Attribute
{
    public int Discriminator { get; } = discriminator;

    /// <summary>Whether readers throw records of this kind away.</summary>
    public bool Dropped { get; set; }
}
