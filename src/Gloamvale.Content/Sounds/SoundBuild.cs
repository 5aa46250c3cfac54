using Gloamvale.Content.Building;

namespace Gloamvale.Content.Sounds;

/// <summary>Renders all music and sound effects.</summary>
internal static class SoundBuild
{
    public static int Run()
    {
        ProductBuild.Run("sounds", []);
        return 0;
    }
}
