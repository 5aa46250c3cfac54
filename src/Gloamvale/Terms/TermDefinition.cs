namespace Pelvane.Gloamvale;

/// <summary>
/// Every text of the interface, by name. The names and texts stand in <c>content/tables/TermDefinition.*.json</c>;
/// a new line there is a new property here.
/// </summary>
public static partial class TermDefinition
{
    /// <summary>Finds a text by its key in the player's language; null while no game runs.</summary>
    internal static Func<string, string>? Source { get; set; }

    /// <summary>The text with a key, in the player's language.</summary>
    public static string Get(string key) => (Source ?? throw new InvalidOperationException("Texts have no language before the game has one."))(key);

    /// <summary>Gives the built-in text as long as there are no tables, such as for an error at the start.</summary>
    private static string Get(string key, string builtIn)
    {
        try
        {
            return Source?.Invoke(key) ?? builtIn;
        }
        catch (InvalidOperationException)
        {
            return builtIn;
        }
    }
}
