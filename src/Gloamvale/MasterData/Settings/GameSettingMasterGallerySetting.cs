/*
 * Makes up settings row 8: two separate lists of rewards, either of which may be null, and a limit
 * on favourites.
 */
using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record, Kind((int)GameSettingMasterType.GallerySetting)]
public sealed partial class GameSettingMasterGallerySetting : GameSettingMaster
{
    [Field(1)] public GalleryReward[]? GalleryRewards { get; set; }

    [Field(2)] public GalleryReward[]? RanchRewards { get; set; }

    [Field(3)] public int FavoriteMaxCount { get; set; }
}
