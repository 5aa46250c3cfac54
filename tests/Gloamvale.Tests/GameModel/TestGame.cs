using GeneratedCommon.Serialization.Binary;
using GeneratedCommon.Serialization.Json;
using Gloamvale.Tests.MasterData;
using Pelvane.Gloamvale;
using PvCommon;
using PvCommon.Storage;
using Quarn;

namespace Gloamvale.Tests.Game;

/// <summary>A new game with a few tables of a test's own, without a network, that saves into a folder of its own.</summary>
internal sealed class TestGame : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("game").FullName;
    private readonly Dictionary<Type, Array> _tables = TableProvider.EmptyTables();

    /// <param name="tables">An array of rows for each table that isn't empty.</param>
    public TestGame(params Array[] tables)
    {
        Model = Start(tables);
    }

    public FrameLoop Loop { get; } = Boot.Start();

    public GameModel Model { get; private set; }

    public string SaveFolder => Path.Combine(_folder, "SyncResult");

    /// <summary>All that the player owns and has done, to be compared.</summary>
    public string State => JsonSerializerFactory.Serialize(Model.Repository.ToSyncResult())!;

    /// <summary>Ends the program and starts it again, perhaps another version with other tables.</summary>
    public void Restart(params Array[] tables)
    {
        Model.GameStorage.Finish();
        Model = Start(tables);
    }

    /// <summary>Starts again with the state before the last save.</summary>
    public void RestartFromBackup()
    {
        Model.GameStorage.Finish();
        Model.Storage.Copy("SyncResult/SyncResult.dat1.bak", "SyncResult/SyncResult.dat1", overwrite: true);
        Restart();
    }

    /// <summary>The program before it has loaded anything.</summary>
    public GameModel Open()
    {
        var storage = new LocalFolderStorage(_folder);
        return new(storage, storage.OpenFolder("Cache"), MessagePackSerializerFactory.Instance, new(), new([]));
    }

    public void Dispose()
    {
        Model.GameStorage.Finish();
        Directory.Delete(_folder, recursive: true);
    }

    private GameModel Start(Array[] tables)
    {
        foreach (var table in tables)
        {
            _tables[table.GetType().GetElementType()!] = table;
        }

        // The test runner would wait for all that is begun in its own context.
        Loop.Step();
        var model = Open();
        Loop.StepUntilDone(model.LoadMastersAsync(new TableProvider(_tables), MessagePackSerializerFactory.Instance));
        model.LoadSyncResult();
        return model;
    }
}
