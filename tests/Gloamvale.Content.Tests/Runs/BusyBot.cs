using InGame;
using Pelvane.Gloamvale;
using PvCommon.Randoms;

namespace Gloamvale.Content.Tests.Runs;

/// <summary>Finds things of all kinds in its pockets and tries out whatever one can do with them, between its other deeds.</summary>
internal sealed class BusyBot(MainSystem sys, int seed)
{
    private readonly XorshiftRandom _random = new((uint)seed);
    private readonly Bot _bot = new(sys, seed);

    public int Turns { get; private set; }

    /// <summary>Chooses what to do, whenever the run waits for it.</summary>
    public void Act()
    {
        if (sys.GameState != GameState.WaitInput)
        {
            return;
        }

        Turns++;
        CheckFloor();
        sys.Player.HealHp(sys.Player.MaxHp);
        FindSomething();
        if (_random.Next(2) == 0)
        {
            DoSomething();
        }

        _bot.Act();
    }

    private void FindSomething()
    {
        var master = sys.Masters.Items.ToArray().Choose(_random);
        sys.Player.AddItem(DungeonItemFactory.Create(master, null, _random, sys.DungeonItemIdentificationFlags));
    }

    private void DoSomething()
    {
        var player = sys.Player;
        var item = player.Items.Concat(player.Crystals).ToArray().Choose(_random);
        var fieldItem = sys.FindFieldItem(player.Loc);
        switch (_random.Next(10))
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
                Use(item);
                break;
        }
    }

    private void Use(DungeonItem item)
    {
        if (item.SkillExecuteType == SkillExecuteType.Normal)
        {
            sys.ExecutePlayerUseItem(item, null);
        }
        else if (!item.IsCrystal && sys.Player.Items.FirstOrDefault(target => target != item && target.IsUnidentified) is { } target)
        {
            sys.ExecutePlayerUseItem(item, target);
        }
    }

    /// <summary>Everybody has cells of his own, on open ground, and hit points within their limits.</summary>
    private void CheckFloor()
    {
        var player = sys.Player;
        var taken = new HashSet<Loc>();
        foreach (var character in sys.GetEnemies().Append<CharacterBase>(player))
        {
            if (!Array.TrueForAll(character.Locs, loc => sys.Floor.IsNotWallCell(loc) && taken.Add(loc)))
            {
                throw new InvalidOperationException($"{character.Name} stands in a wall or on somebody else at {character.Loc}.");
            }

            if (character.Hp < 1 || (character == player && character.Hp > character.MaxHp))
            {
                throw new InvalidOperationException($"{character.Name} has {character.Hp} of {character.MaxHp} HP.");
            }
        }
    }
}
