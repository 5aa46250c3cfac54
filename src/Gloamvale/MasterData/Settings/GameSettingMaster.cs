/*
 * Is the common base of the setting rows, whose concrete class follows from a
 * GameSettingMasterType number.
 */
using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record(Key = nameof(Id), Dependent = true)]
[Family(
    typeof(GameSettingMasterDungeon),
    typeof(GameSettingMasterDrama),
    typeof(GameSettingMasterStorehouse),
    typeof(GameSettingMasterCheat),
    typeof(GameSettingMasterExpedition),
    typeof(GameSettingMasterHome),
    typeof(GameSettingMasterGifts),
    typeof(GameSettingMasterOptionMenu),
    typeof(GameSettingMasterGallerySetting),
    typeof(GameSettingMasterShop),
    typeof(GameSettingMasterDungeonAd),
    typeof(GameSettingMasterDungeonShop),
    Discriminator = typeof(GameSettingMasterType))]
public abstract partial class GameSettingMaster
{
    /// <summary>
    /// Must equal the number of the row's kind, because the repository looks settings up by it: 1
    /// for Drama, 11 for DungeonShop.
    /// </summary>
    [Field(0)] public int Id { get; set; }
}
