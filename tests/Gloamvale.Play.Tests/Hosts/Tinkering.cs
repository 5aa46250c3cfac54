using InGame;
using Pelvane.Gloamvale;
using PvCommon.Randoms;

namespace Gloamvale.Play.Tests;

/// <summary>Tries out whatever one can do with things, short of leaving the dungeon.</summary>
internal static class Tinkering
{
    /// <summary>Chooses something to do with something; the run still waits if that can't be done.</summary>
    public static void DoSomething(MainSystem sys, RandomBase random)
    {
        var player = sys.Player;
        if (player.Items.Concat(player.Crystals).Where(item => !item.HasSkill(SkillType.EscapeDungeon)).ToArray() is not { Length: > 0 } bag)
        {
            return;
        }

        var item = bag.Choose(random);
        var fieldItem = sys.FindFieldItem(player.Loc);
        switch (random.Next(10))
        {
            case 0:
                sys.ExecutePlayerThrowItem(item, isHitFeedInReplay: false);
                break;
            case 1 when player.IsEquipArrow():
                sys.ExecutePlayerShoot();
                break;
            case 2 when fieldItem is null:
                sys.ExecutePlayerPutItem(item);
                break;
            case 2:
                sys.ExecutePlayerSwapItem(item, fieldItem);
                break;
            case 3 when fieldItem is not null:
                sys.ExecutePlayerTakeFootItem(fieldItem);
                break;
            case 4 when fieldItem is not null:
                sys.ExecutePlayerThrowFootItem(fieldItem, isHitFeedInReplay: false);
                break;
            case 5 when fieldItem is { Item.Type: ItemCategoryType.Food or ItemCategoryType.Potion or ItemCategoryType.Wand }:
                sys.ExecutePlayerUseFootItem(fieldItem, null);
                break;
            default:
                Use(sys, item);
                break;
        }
    }

    private static void Use(MainSystem sys, DungeonItem item)
    {
        if (item.SkillExecuteType == SkillExecuteType.Normal)
        {
            sys.ExecutePlayerUseItem(item, null);
        }
        else if (sys.FindTargets(item.SkillId).FirstOrDefault(target => target != item) is { } target)
        {
            sys.ExecutePlayerUseItem(item, target);
        }
    }
}
