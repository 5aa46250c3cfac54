using GeneratedCommon.Serialization.Binary;
using Pelvane.Gloamvale;
using PvCommon.Storage;

namespace Gloamvale.Tests.Game;

/// <summary>Runs when a test starts this assembly as a program: a player who earns gold and items until somebody kills the game.</summary>
internal static class Program
{
    public static GameModel CreateGame(string folder)
    {
        var storage = new LocalFolderStorage(folder);
        return new(storage, storage.OpenFolder("Cache"), MessagePackSerializerFactory.Instance, new(), new([]));
    }

    /// <summary>The number of items that the player owns after so many actions, each of which earns one gold.</summary>
    public static int CountItems(int gold) => gold % 50;

    private static void Main(string[] arguments)
    {
        var game = CreateGame(arguments[0]);
        for (var gold = 1; gold <= int.Parse(arguments[1]); gold++)
        {
            game.Change(
                SyncDifference.Update(nameof(SyncRepository.Gold), gold),
                SyncDifference.Reset(nameof(SyncRepository.StorehouseItems), Enumerable.Range(1, CountItems(gold)).Select(id => new Item(id, 1, gold, null, false))));
            Console.WriteLine(gold);
        }
    }
}
