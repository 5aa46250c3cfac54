namespace PvCommon;

/// <summary>Tells tools which model a view shows. The running program asks the view itself.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class DataContextTypeAttribute(Type sourceType) : Attribute
{
    public Type SourceType => sourceType;
}
