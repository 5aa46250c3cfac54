using System.Text;
using Microsoft.CodeAnalysis.CSharp;

namespace PvCommon.Generator;

internal static class Names
{
    public static string ToParameter(string property)
    {
        var name = char.ToLowerInvariant(property[0]) + property.Substring(1);
        return SyntaxFacts.GetKeywordKind(name) == SyntaxKind.None ? name : "@" + name;
    }

    /// <summary>Sets an underscore before every capital but the first: <c>MHProbability</c> becomes <c>m_h_probability</c>.</summary>
    public static string ToSnakeCase(string property)
    {
        var key = new StringBuilder();
        foreach (var letter in property)
        {
            if (char.IsUpper(letter) && key.Length > 0)
            {
                key.Append('_');
            }

            key.Append(char.ToLowerInvariant(letter));
        }

        return key.ToString();
    }
}
