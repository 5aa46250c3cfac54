namespace PvCommon;

/// <summary>Gives the name under which a binding refers to a property.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class BindingPropertyAttribute(string name) : Attribute
{
    public string Name => name;
}
