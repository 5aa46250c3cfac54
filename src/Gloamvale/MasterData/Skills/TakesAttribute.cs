namespace Pelvane.Gloamvale;

/// <summary>Says which numbers a skill or a strategy needs, in their order.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class TakesAttribute(params ParameterType[] parameters) : Attribute
{
    public ParameterType[] Parameters => parameters;

    /// <summary>How many of the last numbers come once or more often.</summary>
    public int Repeating { get; set; }
}
