/*
 * Looks textures up by path, one way only: "ui/a" is searched for as "Textures/ui/a", and the
 * first match is taken.
 */
using Quarn;

namespace PvCommon.UI.Converters;

public static class LoadTexture2D
{
    /// <summary>The built-in texture with this path, or null.</summary>
    public static Texture? Convert(string path) => World.Current.Resources.FindAll($"Textures/{path}", typeof(Texture))?.Cast<Texture>().FirstOrDefault();

    public static string ConvertBack(Texture? texture) => throw new NotSupportedException("A texture doesn't know its path. Bind it one way.");
}
