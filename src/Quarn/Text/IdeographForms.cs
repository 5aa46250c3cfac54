namespace Quarn;

/// <summary>Whose way of writing the characters follow that China and Japan share.</summary>
public enum IdeographForms
{
    Japanese,
    TraditionalChinese,
}
