/*
 * Compares the assets that the master rows ask for with those that the picture and sound builds
 * produce. Run looks up pictures and scene sounds by name and music by its kind, and reports each
 * gap at the place of its row. Every reported row must therefore be a key of places.
 */
using Gloamvale.Content.Pictures;
using Gloamvale.Content.Sounds;
using Gloamvale.Content.Sounds.Notation;
using Pelvane.Gloamvale;
using Pelvane.Gloamvale.ResourceModel;

namespace Gloamvale.Content.Tables;

/// <summary>Finds rows whose picture nobody draws, or whose sound nobody plays.</summary>
internal sealed class AssetChecks(MasterRepository masters, IReadOnlyDictionary<object, Place> places, Mistakes mistakes)
{
    /// <summary>
    /// Built at the first look-up and then shared by all instances. Extensions are cut off, and
    /// since Check lowers just the required name, product names must be in lower case to match.
    /// </summary>
    private static readonly Lazy<HashSet<string>> Assets = new(() =>
        [.. PictureBuild.Products().Concat(SoundBuild.Musics()).Concat(SoundBuild.SoundEffects()).Select(product => Path.ChangeExtension(product.Asset, null))]);

    /// <exception cref="NotationException">A tune or sound can't be read.</exception>
    public void Run()
    {
        Check(RequiredAssets.GetPicturesByRow(masters), "draw it in src/Gloamvale.Content/Pictures");
        Check(RequiredAssets.GetSceneSounds(masters), "write it in content/tunes or content/sounds");
        CheckMusic(masters.FloorSettings, static setting => setting.Bgm);
        CheckMusic(masters.Expeditions, static expedition => expedition.Bgm);
    }

    /// <summary>Finds kinds of music that have no tune. The game would play that of Normal.</summary>
    private void CheckMusic<T>(IEnumerable<T> rows, Func<T, DungeonBgmType> getMusic)
        where T : notnull
    {
        // A kind without a tune is recognised by getting Normal's play list, so Normal itself has
        // to be left out.
        foreach (var row in rows.Where(row => getMusic(row) != DungeonBgmType.Normal && Musics.GetPlayList(getMusic(row)) == Musics.BgmNormal))
        {
            mistakes.Add(places[row], "bgm", $"there is no tune for {getMusic(row)}: choose another");
        }
    }

    private void Check(IEnumerable<(object Row, string Field, string Name)> required, string remedy)
    {
        foreach (var (row, field, name) in required.Where(asset => !Assets.Value.Contains(asset.Name.ToLowerInvariant())))
        {
            mistakes.Add(places[row], field, $"there is no {name}: {remedy}, or choose another");
        }
    }
}
