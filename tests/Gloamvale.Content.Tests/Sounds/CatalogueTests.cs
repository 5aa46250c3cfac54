using System.Reflection;
using Gloamvale.Content.Sounds;
using Pelvane.Gloamvale.ResourceModel;
using PvCommon.Audio;

namespace Gloamvale.Content.Tests.Sounds;

public sealed class CatalogueTests
{
    [Fact]
    public void Every_play_list_finds_its_file()
    {
        var files = SoundBuild.Musics().Concat(SoundBuild.SoundEffects()).Select(product => product.Asset).ToHashSet();

        var silent = from list in PlayLists()
                     from track in list.Tracks
                     where !files.Contains($"sounds/{track.Name.ToLowerInvariant()}.ogg")
                     select $"{list.Name}: {track.Name}";

        Assert.Equal([], silent);
    }

    private static IEnumerable<IPlayList> PlayLists() =>
        from catalogue in new[] { typeof(Musics), typeof(SoundEffects) }
        from property in catalogue.GetProperties(BindingFlags.Public | BindingFlags.Static)
        let list = (IPlayList?)property.GetValue(null)
        where list != null
        select list;
}
