using Gloamvale.Content.Sounds;
using Pelvane.Gloamvale;

namespace Gloamvale.Content.Tests.Sounds;

public sealed class CatalogueTests
{
    [Fact]
    public void EveryPlayListFindsItsFiles()
    {
        var files = SoundBuild.Musics().Concat(SoundBuild.SoundEffects()).Select(product => product.Asset).ToHashSet();

        var silent = RequiredAssets.Sounds.Where(name => !files.Contains($"{name.ToLowerInvariant()}.ogg"));

        Assert.Equal([], silent);
    }
}
