using GeneratedCommon.Serialization.Json;
using InGame;
using Pelvane.Gloamvale;
using PvCommon.Tests.Base.Randoms;

namespace Gloamvale.Tests.Dungeon.People;

public sealed class PlayerTests
{
    private static readonly DamageCause Blow = new(CauseType.Enemy, 37);

    private readonly Cast _cast = new();
    private readonly ScriptedRandom _noDraws = new();

    [Fact]
    public void WhoIsEmptyAtTheEndOfATurnStarvesFromTheNextOne()
    {
        var player = _cast.CreatePlayer();
        player.DecreaseSatiety(99);
        player.ForceApplyStatus(StatusType.Invincible, 100);

        var states = new List<(int Satiety, int Hp)>();
        for (var turn = 0; turn < 4; turn++)
        {
            player.OnTurnEnd(turn, isElapseTurn: true, _noDraws);
            states.Add((player.Satiety, player.Hp));
        }

        Assert.Equal([(1, 40), (0, 40), (0, 39), (0, 38)], states);
        player.DamageHp(100, Blow, _noDraws);
        Assert.Equal(38, player.Hp);
        player.DamageHp(38, new DamageCause(CauseType.Hunger, 0), _noDraws);
        Assert.Equal((0, CauseType.Hunger), (player.Hp, player.DeathReason.Type));
    }

    [Fact]
    public void AbilitiesChangeHungerButNotHealing()
    {
        var slow = _cast.CreatePlayer(new Ability(AbilityType.SatietySpeedChange, 50));
        var saint = _cast.CreatePlayer(new Ability(AbilityType.MaintainSatiety, 1));
        foreach (var player in (Player[])[slow, saint])
        {
            player.DamageHp(10, Blow, _noDraws);
            for (var turn = 0; turn < 8; turn++)
            {
                player.OnTurnEnd(turn, isElapseTurn: true, _noDraws);
            }
        }

        // 40 hit points come back in 100 turns.
        Assert.Equal((98, 33), (slow.Satiety, slow.Hp));
        Assert.Equal((100, 33), (saint.Satiety, saint.Hp));
    }

    [Fact]
    public void LevelsBringHealthUpToALimitAndTakeItAgain()
    {
        var player = _cast.CreatePlayer();
        var table = _cast.Masters.PlayerExpTable;
        var (level, gauge, attack) = table.CalcExpInfo(20);
        player.ObtainExp(20, level - 1, gauge, attack, new ScriptedRandom(99)); // the largest change
        Assert.Equal((2, 47, 47, 7), (player.LevelValue, player.Hp, player.MaxHp, player.AttackBaseValue));

        player.ForceLevelUp(table, new ScriptedRandom(99));
        Assert.Equal((3, 30, 50), (player.LevelValue, player.Exp, player.MaxHp));

        Assert.Equal(1, player.ForceLevelDown(table, new ScriptedRandom(0)));
        Assert.Equal((2, 29, 48, 7), (player.LevelValue, player.Exp, player.MaxHp, player.AttackBaseValue));
    }

    [Fact]
    public void SpeedGivesAndTakesActsAtOnce()
    {
        var player = _cast.CreatePlayer();
        player.OnTurnStart();
        player.ApplyStatus(StatusType.DoubleSpeed);
        Assert.Equal(2, player.ActCount);
        player.ApplyStatus(StatusType.HalfSpeed);
        Assert.Equal(0, player.ActCount);

        var acts = new List<int>();
        for (var turn = 0; turn < 3; turn++)
        {
            player.OnTurnStart();
            acts.Add(player.ActCount);
            player.OnTurnEnd(turn, isElapseTurn: true, _noDraws);
        }

        Assert.Equal([0, 1, 0], acts);
    }

    [Fact]
    public void ASuspendedPlayerComesBackWithSwordAndWounds()
    {
        var player = _cast.CreatePlayer();
        var sword = Cast.CreateItem(ItemCategoryType.Weapon, id: 100, value: 3, strength: 4);
        var ring = Cast.CreateItem(ItemCategoryType.Accessory, id: 900);
        var crystal = Cast.CreateItem(ItemCategoryType.Crystal, id: 1000, value: 5);
        ring.SetUnidentified(ItemIdentificationState.IdentifiedIndirectly, new AliasMaker([], new AliasMaster { Aliases = [] }, _noDraws));
        ring.SetCurse();
        player.InitItems([ring, crystal, sword]);
        player.EquipWeapon(sword);
        player.ItemIdentificationManager.Identify(900);
        player.DamageHp(40, Blow, _noDraws);
        player.HealHp(7);
        player.ForceApplyStatus(StatusType.Confusion, 9);
        player.OnTurnEnd(1, isElapseTurn: true, _noDraws);
        player.UpdateLoc(new Loc(12, 9));

        var saved = JsonSerializerFactory.Serialize(player.ToInterruptionData(new ReplayManager(), false, false));
        var data = JsonSerializerFactory.Deserialize<PlayerInterruptionData>(saved)!;
        var restored = PlayerFactory.Create(19, data, new CharacterMaster { ItemMaxCount = 4, CrystalMaxCount = 1 }, _cast.Masters, null);
        restored.InitItems(DungeonItemFactory.CreateFromInterruptionData(data, [ring.Master, sword.Master, crystal.Master]));
        restored.EquipWeapon(restored.GetItem(data.EquipmentItemIds!.Single())!);
        restored.RestoreStatus(data.StatusData, data.DoubleSpeedStep);

        Assert.Equal(saved, JsonSerializerFactory.Serialize(restored.ToInterruptionData(new ReplayManager(), false, false)));
        Assert.Equal((7, 7, Blow), (restored.Hp, restored.Offense, restored.DeathReason));
        Assert.Equal(8, restored.TryGetStatusRemainingTurns(StatusType.Confusion));
        Assert.True(restored.Items[0] is { IsCursed: true, IsUnidentified: true });
    }
}
