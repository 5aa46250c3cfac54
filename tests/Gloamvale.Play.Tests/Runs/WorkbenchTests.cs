using GeneratedCommon.Serialization.Binary;
using GeneratedCommon.Serialization.Json;
using InGame;
using Pelvane.Gloamvale;
using Pelvane.Gloamvale.Game;
using PvCommon.Storage;

namespace Gloamvale.Play.Tests.Runs;

public sealed class WorkbenchTests
{
    [Fact]
    public void TheWorkbenchGivesThingsAndLeadsToOtherFloors()
    {
        using var host = new RunHost(new EmptyStorage());
        host.Start(dungeonId: 2, seed: 1);
        host.StepUntil(() => host.System.GameState == GameState.WaitInput);
        var sword = host.Game.Masters.Items.First(item => item.Type == ItemCategoryType.Weapon).Id;

        host.System.Debug_GiveItems(int.MaxValue, sword);
        Assert.Equal(sword, host.System.Player.Items[^1].MasterId);

        host.System.Debug_MoveNextFloor();
        host.StepUntil(() => host.System is { GameState: GameState.WaitInput, FloorNumber: 2 });
        host.System.Debug_MoveDebugFloor(-3);
        host.StepUntil(() => host.System is { GameState: GameState.WaitInput, FloorNumber: -3 });
    }

    [Fact]
    public void ARunCopiedAsTextCanBeMadeTheSuspendedOne()
    {
        using var folder = new DataFolder();
        using var host = new RunHost(new EmptyStorage());
        host.Start(dungeonId: 2, seed: 1);
        host.StepUntil(() => host.System.GameState == GameState.WaitInput);
        host.System.Player.Debug_Init();
        var text = new DebugDungeonInterruptionData { Data = host.System.ToInterruptionData() }.ToJson()!;
        var saves = new SaveFolder(new LocalFolderStorage(folder.Path), MessagePackSerializerFactory.Instance, new());
        var manager = new InterruptionManager(new(saves), new(saves));

        manager.Debug_Save(manager.Debug_Deserialize(text)!.Data!);
        saves.Finish();

        Assert.Equal(500, manager.Read()!.PlayerInterruptionData!.MaxHp);
        Assert.Equal(ValidateResultType.Success, manager.Deserialize(manager.Read().ToJson()!, out _));
        Assert.Equal(ValidateResultType.Error, manager.Deserialize("{}", out _));
    }
}
