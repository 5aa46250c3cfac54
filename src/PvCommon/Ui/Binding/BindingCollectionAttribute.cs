namespace PvCommon;

/// <summary>Gives the name under which a binding refers to a collection, and what is in it.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class BindingCollectionAttribute(string name, Type elementType) : Attribute
{
    public string Name => name;

    public Type ElementType => elementType;
}
