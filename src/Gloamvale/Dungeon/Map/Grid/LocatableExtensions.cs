namespace InGame;

public static class LocatableExtensions
{
    /// <summary>The cells that an object covers.</summary>
    public static IEnumerable<Loc> GetLocs(this ILocatable locatable) =>
        locatable.IsQuad ? locatable.Loc.Quad() : [locatable.Loc];

    /// <summary>Whether the object covers a cell.</summary>
    public static bool Covers(this ILocatable locatable, Loc loc)
    {
        var delta = loc - locatable.Loc;
        var last = locatable.IsQuad ? 1 : 0;
        return delta.Row >= 0 && delta.Row <= last && delta.Col >= 0 && delta.Col <= last;
    }
}
