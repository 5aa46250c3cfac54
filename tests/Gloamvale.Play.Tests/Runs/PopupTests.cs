using InGame;
using Pelvane.Gloamvale;
using PvCommon.Storage;

namespace Gloamvale.Play.Tests.Runs;

public sealed class PopupTests
{
    private const int DungeonId = 5;
    private const int Turns = 20;

    /// <summary>Nor does anybody announce guardians who never come.</summary>
    [Theory]
    [InlineData(0, false)]
    [InlineData(5, true)]
    public void NewMonstersComeAsOftenAsTheTablesSay(int popupTurns, bool expected)
    {
        using var host = new RunHost(new EmptyStorage());
        host.Game.Masters.DungeonSettingMaster.GuardianEvents = [new GuardianEvent { OccurrenceTurn = 5, Message = "Bedtime!" }];
        PlayTurns(host, popupTurns);

        Assert.Equal(
            (expected, expected),
            (host.System.GetEnemies().Count > 0, host.System.Msg.Messages.Any(static lines => string.Concat(lines).Contains("Bedtime!"))));
    }

    [Fact]
    public void ALateMimicLiesThereUnderAKnownName()
    {
        using var host = new RunHost(new EmptyStorage());
        var masters = host.Game.Masters;
        var mimic = masters.Enemys.First(static enemy => enemy.SkillId == SkillType.Mimic);
        foreach (var row in masters.FloorEnemys)
        {
            row.EnemyId = mimic.Id;
        }

        PlayTurns(host, popupTurns: 1, () =>
        {
            foreach (var item in masters.Items)
            {
                host.System.Player.ItemIdentificationManager.Identify(item.Id);
            }
        });

        var mimics = host.System.Floor.CollectRoomCellLocs().Select(host.System.FindFieldItem).OfType<FieldItemContentModel>().ToArray();
        Assert.NotEmpty(mimics);
        Assert.DoesNotContain(mimics, static mimic => mimic.Item.IdentificationState == ItemIdentificationState.Unidentified);
    }

    /// <summary>Stands there on an emptied floor.</summary>
    private static void PlayTurns(RunHost host, int popupTurns, Action? prepare = null)
    {
        var sys = host.System;
        host.Game.Masters.DungeonSettingMaster.EnemyPopupTurns = popupTurns;
        host.Start(DungeonId, seed: 1);
        host.StepUntil(() => sys.GameState == GameState.WaitInput);
        foreach (var enemy in sys.GetEnemies().ToArray())
        {
            sys.RemoveEnemy(enemy, DeathCauseType.System);
        }

        sys.ClearFieldItems();
        prepare?.Invoke();
        for (var turn = 0; turn < Turns; turn++)
        {
            sys.ExecutePlayerStepping();
            host.StepUntil(() => sys.GameState == GameState.WaitInput);
        }
    }
}
