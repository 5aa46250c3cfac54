using System.Reflection;
using InGame;
using Pelvane.Gloamvale.ResourceModel;
using PvCommon.Audio;

namespace Pelvane.Gloamvale;

/// <summary>Names what the content bundle has to hold, so that a gap shows when the content is built and not in play.</summary>
public static class RequiredAssets
{
    public static IEnumerable<string> Sounds =>
        from catalogue in new[] { typeof(Musics), typeof(SoundEffects) }
        from property in catalogue.GetProperties(BindingFlags.Public | BindingFlags.Static)
        let playList = (IPlayList?)property.GetValue(null)
        where playList is not null
        from track in playList.Tracks
        select $"{AssetManager.SoundPath}/{track.Name}";

    /// <summary>The pictures that a row asks for, with the field that names them.</summary>
    public static IEnumerable<(object Row, string Field, string Name)> GetPicturesByRow(MasterRepository masters) =>
    [
        .. masters.Dungeons.Select(dungeon => (dungeon, "dungeon_type", BundlePath.GetDungeonTypeImagePath(dungeon.DungeonType))),
        .. from expedition in masters.Expeditions
           from isDay in new[] { false, true }
           select (expedition, "image_id", BundlePath.GetExpeditionImagePath(expedition.ImageId, isDay)),
        .. masters.FloorSettings.Select(setting => (setting, "map_chip_id", BundlePath.GetMapChipSet((int)setting.MapChipId))),
        .. from item in masters.Items
           let icon = ResourceLoader.GetItemIconPath(item.Type, item.ImageId)
           where icon is not null
           select (item, "image_id", icon),
        .. masters.Traps.Select(trap => (trap, "image_name", BundlePath.GetTrap(trap.ImageName))),
        .. masters.Enemys.Select(enemy => (enemy, "image_id", BundlePath.GetEnemyCharacter(enemy.ImageId))),
        .. masters.Characters.SelectMany(character => new (object, string, string)[]
        {
            (character, "image_id", BundlePath.GetPlayerCharacter(character.ImageId)),
            (character, "image_id", BundlePath.GetHeaderCharacterImagePath(character.ImageId)),
            (character, "image_id", BundlePath.GetMenuIconCharacterImagePath(character.ImageId)),
        }),
        .. GetSceneActions(masters).OfType<DramaActionBackgroundImage>().Where(static action => action.ImageId is not null)
            .Select(static action => (action, "image_id", $"{AssetManager.DramaImagePath}/Background/{action.ImageId:D5}")),
        .. GetSceneActions(masters).OfType<DramaActionShowActor>()
            .Select(action => (action, "actor", $"{AssetManager.DramaImagePath}/{action.Actor.GetPortraitPath(masters.DramaSettingMaster)}")),
    ];

    /// <summary>What can be heard in story scenes, with the action that plays it.</summary>
    public static IEnumerable<(object Row, string Field, string Name)> GetSceneSounds(MasterRepository masters) =>
    [
        .. GetSceneActions(masters).OfType<DramaActionPlayMusic>().Select(static action => (action, "name", $"{AssetManager.SoundPath}/Musics/{action.Name}")),
        .. GetSceneActions(masters).OfType<DramaActionPlaySoundEffect>().Select(static action => (action, "name", $"{AssetManager.SoundPath}/SoundEffects/{action.Name}")),
    ];

    private static IEnumerable<DramaAction> GetSceneActions(MasterRepository masters) =>
        from category in masters.Dramas
        from scene in category.Dramas
        from libretto in scene.Librettos
        from section in libretto.Sections
        from action in section.Actions ?? []
        select action;
}
