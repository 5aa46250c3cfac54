namespace Quarn;

/// <summary>The named layers that order what cameras show.</summary>
public static class SortingLayers
{
    /// <summary>From the rearmost to the foremost. Renderers start in the one named "Default".</summary>
    public static IReadOnlyList<string> Names { get; set; } = ["Background", "Item Base", "Default", "Light", "Front Base"];

    internal static int IndexOf(string name)
    {
        for (var i = 0; i < Names.Count; i++)
        {
            if (Names[i] == name)
            {
                return i;
            }
        }

        throw new ArgumentException($"No sorting layer is called '{name}'; there are: {string.Join(", ", Names)}.", nameof(name));
    }
}
