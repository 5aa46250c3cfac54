/*
 * Derives asset names from the sound catalogues in the code and from the rows of the tables.
 * GetPictures and GetSceneSounds build a path for each image or sound that a row or a scene names,
 * and both get the scenes' part from GetSceneActions. The names are only listed, not loaded or
 * looked up, and one can come up repeatedly, as when two floor settings share a set of map chips.
 * Items and states whose path is null are left out.
 */
using System.Reflection;
using InGame;
using Pelvane.Gloamvale.ResourceModel;
using PvCommon.Audio;

namespace Pelvane.Gloamvale;

/// <summary>Names what the content bundle has to hold, so that a gap shows when the content is built and not in play.</summary>
public static class RequiredAssets
{
    /// <summary>
    /// Reflection picks up a new property of either catalogue without a change here, as long as it
    /// is public and static. Its value has to be an IPlayList or null: null is skipped, anything
    /// else makes the cast throw. A list of three tracks gives three names.
    /// </summary>
    public static IEnumerable<string> Sounds =>
        from catalogue in new[] { typeof(Musics), typeof(SoundEffects) }
        from property in catalogue.GetProperties(BindingFlags.Public | BindingFlags.Static)
        let playList = (IPlayList?)property.GetValue(null)
        where playList is not null
        from track in playList.Tracks
        select $"{AssetManager.SoundPath}/{track.Name}";

    /// <summary>The pictures and sprites that the dungeon and the lists show for these tables.</summary>
    public static IEnumerable<string> GetPictures(MasterRepository masters) =>
    [
        "Images/white",
        "Images/Floor/itemset_00",
        BundlePath.GetGalleryThumbnailImagePath(),
        BundlePath.GetMapobjCharShadow(),
        BundlePath.GetMapobjCursorTurn(),
        BundlePath.GetStairsInBottomFloor(),
        BundlePath.GetCrystalAppear(),
        BundlePath.GetTreasureBox(0),
        .. Enum.GetValues<StatusType>().Select(BundlePath.GetStatusIcon).OfType<string>(),
        .. masters.Dungeons.Select(dungeon => BundlePath.GetDungeonTypeImagePath(dungeon.DungeonType)),
        .. masters.Expeditions.Select(expedition => BundlePath.GetExpeditionImagePath(expedition.ImageId)),
        .. masters.FloorSettings.Select(setting => BundlePath.GetMapChipSet((int)setting.MapChipId)),
        .. masters.Items.Select(item => ResourceLoader.GetItemIconPath(item.Type, item.ImageId)).OfType<string>(),
        .. masters.Traps.Select(trap => BundlePath.GetTrap(trap.ImageName)),
        .. masters.Enemys.Select(enemy => BundlePath.GetEnemyCharacter(enemy.ImageId)),
        .. masters.Characters.SelectMany(character => new[]
        {
            BundlePath.GetPlayerCharacter(character.ImageId),
            BundlePath.GetHeaderCharacterImagePath(character.ImageId),
            BundlePath.GetMenuIconCharacterImagePath(character.ImageId),
        }),
        .. GetSceneActions(masters).OfType<DramaActionBackgroundImage>().Where(static action => action.ImageId is not null)
            .Select(static action => $"{AssetManager.DramaImagePath}/Background/{action.ImageId:D5}"),
        .. GetSceneActions(masters).OfType<DramaActionShowActor>()
            .Select(action => $"{AssetManager.DramaImagePath}/{action.Actor.GetPortraitPath(masters.DramaSettingMaster)}"),
    ];

    /// <summary>What can be heard in story scenes.</summary>
    public static IEnumerable<string> GetSceneSounds(MasterRepository masters) =>
    [
        .. GetSceneActions(masters).OfType<DramaActionPlayMusic>().Select(static action => $"{AssetManager.SoundPath}/Musics/{action.Name}"),
        .. GetSceneActions(masters).OfType<DramaActionPlaySoundEffect>().Select(static action => $"{AssetManager.SoundPath}/SoundEffects/{action.Name}"),
    ];

    /// <summary>
    /// Walks down from category to action in the order of the tables; a section without actions
    /// adds nothing. The callers pick the kinds they need with OfType, so a new kind of action that
    /// shows a picture or plays a sound stays unlisted until it gets a line of its own there.
    /// </summary>
    private static IEnumerable<DramaAction> GetSceneActions(MasterRepository masters) =>
        from category in masters.Dramas
        from scene in category.Dramas
        from libretto in scene.Librettos
        from section in libretto.Sections
        from action in section.Actions ?? []
        select action;
}
