/*
 * Checks which picture names RequiredAssets derives from master rows, with one row in each of four
 * tables.
 */
using Pelvane.Gloamvale;

namespace Gloamvale.Tests.Assets;

public sealed class RequiredAssetsTests
{
    [Fact]
    public void EveryRowAsksForItsOwnPictures()
    {
        var masters = new CacheMasterRepository(
            new[] { new ItemMaster { Type = ItemCategoryType.Wand, ImageId = 7 } },
            new[] { new TrapMaster { ImageName = "spike" } },
            new[] { new EnemyMaster { ImageId = 120 } },
            new[] { new FloorSettingMaster { MapChipId = DungeonMapChipType.Remains } });

        // Sorting makes the order of the rows irrelevant. Item 7 is padded to 07, enemy 120 to
        // 00120, and the trap goes by its name.
        Assert.Equal(
            ["Images/Floor/mapchipset_06", "Images/Item/rod_07", "Kinemora/enemy_00120/Prefab/enemy_00120_enemy_00120", "Kinemora/mapobj/Prefab/mapobj_trap_spike"],
            RequiredAssets.GetPicturesByRow(masters).Select(picture => picture.Name).Order(StringComparer.Ordinal));
    }
}
