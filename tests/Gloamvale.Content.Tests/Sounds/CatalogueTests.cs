using Gloamvale.Content.Sounds;
using Gloamvale.Content.Tables;
using Pelvane.Gloamvale;

namespace Gloamvale.Content.Tests.Sounds;

public sealed class CatalogueTests
{
    [Fact]
    public void EveryPlayListAndEverySceneFindTheirFiles()
    {
        var files = SoundBuild.Musics().Concat(SoundBuild.SoundEffects()).Select(product => product.Asset).ToHashSet();

        var masters = new CacheMasterRepository(TableBuild.Read(TableBuild.ReadFiles(), new Mistakes())[LanguageCode.En]);
        var silent = RequiredAssets.Sounds.Concat(RequiredAssets.GetSceneSounds(masters)).Where(name => !files.Contains($"{name.ToLowerInvariant()}.ogg"));

        Assert.Equal([], silent);
    }
}
