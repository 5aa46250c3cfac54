namespace Pelvane.Gloamvale;

/// <summary>
/// Every text of the interface, by name. The names and texts stand in <c>content/tables/TermDefinition.*.json</c>;
/// a new line there is a new property here.
/// </summary>
public static partial class TermDefinition
{
    private static string Get(string key, string builtIn) => builtIn;
}
