namespace Quarn;

/// <summary>China and Japan share many characters but write some of them differently. This says whose forms are shown.</summary>
public enum IdeographForms
{
    Japanese,
    TraditionalChinese,
}
