using System.Text;
using Quarn;

namespace PvCommon.Diagnostics;

/// <summary>Lists the names of all scene objects below the active roots, indented by their depth.</summary>
public static class HierarchyDumper
{
    private const string Indent = "  ";

    public static string Dump()
    {
        var text = new StringBuilder();
        foreach (var root in World.Current.Roots.Where(x => x.ActiveSelf))
        {
            Append(text, root.Transform, "");
        }

        return text.ToString();
    }

    private static void Append(StringBuilder text, Transform node, string indent)
    {
        text.Append(indent).AppendLine(node.Object.Name);
        foreach (var child in node.Children)
        {
            Append(text, child, indent + Indent);
        }
    }
}
