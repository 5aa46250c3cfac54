/*
 * Skips a theory unless the content bundle lies beside the test program: a null Skip lets it run,
 * a text becomes the reason shown.
 */
namespace Quarn.Desktop.Tests.Kit;

/// <summary>A test that needs the game's real content.</summary>
internal sealed class ContentTheoryAttribute : TheoryAttribute
{
    private static readonly bool IsBuilt = File.Exists(Path.Combine(AppContext.BaseDirectory, "AssetBundles", "Desktop", "gloamvale"));

    public ContentTheoryAttribute() => Skip = IsBuilt ? null : "Build the content first: dotnet run --project src/Gloamvale.Content -c Release";
}
