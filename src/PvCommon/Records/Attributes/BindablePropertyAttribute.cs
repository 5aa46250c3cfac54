namespace GeneratedCommon.Data;

/// <summary>Marks a partial property of a view model; setting it to another value is announced with the generated <c>…Property</c>.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class BindablePropertyAttribute : Attribute;
