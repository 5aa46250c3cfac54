/*
 * Checks that a save on disk survives damage, newer formats, an early exit and a full disk. The
 * constructor writes two saves into a temporary folder, so the file holds 2 gold and its backup 1,
 * and those two numbers tell which of them was read. The tests then change the files, open a new
 * game on the folder and look at what loads. Finish has to come before the files are examined,
 * since it completes the pending writes and reports their errors.
 */
using GeneratedCommon.Serialization;
using GeneratedCommon.Serialization.Binary;
using Pelvane.Gloamvale;
using Pelvane.Gloamvale.Game;

namespace Gloamvale.Tests.Game;

public sealed class SaveFileTests : IDisposable
{
    private const string Save = "SyncResult.dat1";

    private static readonly SaveFormat Format = new(MessagePackSerializerFactory.Instance, new());

    private readonly string _folder = Directory.CreateTempSubdirectory("saves").FullName;
    private readonly string _save;

    /// <summary>The player had 1 gold, and has 2 now.</summary>
    public SaveFileTests()
    {
        _save = Path.Combine(_folder, "SyncResult", Save);
        var game = Program.CreateGame(_folder);
        Earn(game, 1);
        Earn(game, 2);
        game.GameStorage.Finish();
    }

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void AnyDamageLeadsBackToTheStateBefore()
    {
        var whole = File.ReadAllBytes(_save);
        // The cases cover cut, lengthened and emptied files, one flipped bit in every fifth byte,
        // and intact files that hold something other than a save. The last kind shows that a file
        // must be of the right type as well as undamaged.
        byte[][] damaged =
        [
            [],
            whole[..^1],
            whole[..^32],
            [.. whole, .. new byte[32]],
            new byte[whole.Length],
            .. Enumerable.Range(0, whole.Length).Where(i => i % 5 == 0).Select(i => Flip(whole, i)),
            Format.Serialize(new Ranking([])),
            Format.Serialize(new Backup()),
            ReadOld("ranking.dat"),
            ReadOld("replaydata.dat"),
            ReadOld("gloamvale_savedata"),
        ];
        foreach (var data in damaged)
        {
            File.WriteAllBytes(_save, data);

            Assert.Equal(1, Load()?.Gold);
            // Loads again to show that the first load kept the backup and didn't replace it with
            // the damaged file.
            Assert.Equal(1, Load()?.Gold);
        }
    }

    /// <summary>Their seals don't tell what they hold.</summary>
    [Fact]
    public void OldFilesAreReadAsWhatTheyAre()
    {
        Assert.Equal(2011, Format.Deserialize<SyncResult>(ReadOld(Save))?.Gold);
        Assert.Equal(2011, Format.Deserialize<Backup>(ReadOld("gloamvale_savedata"))?.SyncResult?.Gold);
        Assert.Equal(2, Format.Deserialize<Ranking>(ReadOld("ranking.dat"))?.Items.Single().DungeonMasterId);
        Assert.Equal(2, Format.Deserialize<DungeonReplayData>(ReadOld("replaydata.dat"))?.InterruptionData.DungeonId);
        // Asking for the wrong type must fail, because the content alone tells what an old file
        // is.
        Assert.Throws<FormatException>(() => Format.Deserialize<Backup>(ReadOld("replaydata.dat")));
    }

    [Fact]
    public void ANewGameDoesNotFindTheBackupOfTheOldOne()
    {
        // The backup has to go along with the save. Otherwise the next load would find the save
        // missing and bring back the 1 gold of the deleted game.
        Program.CreateGame(_folder).DeleteSyncResult();

        Assert.Null(Load());
    }

    [Fact]
    public void WithoutAnythingWholeANewGameBeginsBesideTheDamagedFiles()
    {
        File.WriteAllText(_save, "damaged");
        File.WriteAllText(_save + ".bak", "also damaged");
        var game = Program.CreateGame(_folder);

        // The first call reports the loss, and the second starts a new game. The damaged files are
        // set aside under other names, so the new save doesn't overwrite them.
        Assert.Throws<DamagedSaveException>(game.LoadSyncResult);
        game.LoadSyncResult();
        Earn(game, 5);
        game.GameStorage.Finish();

        Assert.Equal(5, Load()?.Gold);
        Assert.Equal(["also damaged", "damaged"], Directory.GetFiles(Path.GetDirectoryName(_save)!, "*.damaged").Select(File.ReadAllText).Order());
    }

    [Theory]
    [InlineData("cd0400 01 09 00")] // an achievement of an unknown kind
    [InlineData("cf4000000000000000 05")] // a field too many
    public void ASaveOfANewerVersionIsLeftAlone(string record)
    {
        // The bytes get a valid seal, so the file doesn't count as damaged. It must be recognized
        // as newer by its content, or the game would fall back to the backup.
        var newer = Format.Seal<SyncResult>(Convert.FromHexString(record.Replace(" ", "")));
        File.WriteAllBytes(_save, newer);
        var game = Program.CreateGame(_folder);

        Assert.Throws<NewerDataException>(game.LoadSyncResult);
        // After the refusal the game may go on in memory, but what it earns must not reach the
        // disk. The file stays the same byte for byte and no further files appear.
        Earn(game, 5);
        game.GameStorage.Finish();

        Assert.Equal(newer, File.ReadAllBytes(_save));
        Assert.Equal([Save, Save + ".bak"], Directory.GetFiles(Path.GetDirectoryName(_save)!).Select(Path.GetFileName).Order());
    }

    [Fact]
    public void AGameClosedWhileItStartsSavesNothing()
    {
        var game = Program.CreateGame(_folder);
        // Nothing has been loaded yet, so a save at this point would put an empty state over the 2
        // gold. The same holds after the failed load.
        game.SaveSyncResult();
        Assert.Contains("tables", Assert.Throws<InvalidOperationException>(game.LoadSyncResult).Message);
        game.SaveSyncResult();
        game.GameStorage.Finish();

        Assert.Equal(2, Load()?.Gold);
    }

    [SmallDiskFact]
    public void AFullDiskDeletesNothing()
    {
        using var disk = new SmallDisk();
        var game = Program.CreateGame(disk.Folder);
        Earn(game, 1);
        game.GameStorage.Finish();
        disk.Fill();

        // The thousand items make the save too large for the space that is left. The error comes
        // out of Finish, and the save with 1 gold must still load.
        Earn(game, 2, items: 1000);
        Assert.Equal(SaveFileTrouble.DiskFull, Assert.IsType<SaveFileException>(Assert.Throws<AggregateException>(game.GameStorage.Finish).InnerException).Trouble);
        Assert.Equal(1, Program.CreateGame(disk.Folder).SyncResultStorage.Load()?.Gold);

        disk.Empty();
        // The same game object must be able to save again once there is room, so one failed write
        // may not block later ones.
        Earn(game, 3, items: 1000);
        game.GameStorage.Finish();
        Assert.Equal(3, Program.CreateGame(disk.Folder).SyncResultStorage.Load()?.Gold);
    }

    /// <summary>
    /// Sets the gold instead of adding to it and replaces the storehouse, both in one change and
    /// therefore one save. With 0 items the storehouse becomes empty.
    /// </summary>
    private static void Earn(GameModel game, int gold, int items = 0) => game.Change(
        SyncDifference.Update(nameof(SyncRepository.Gold), gold),
        SyncDifference.Reset(nameof(SyncRepository.StorehouseItems), Enumerable.Range(1, items).Select(id => new Item(id, id, id, null, false))));

    private static byte[] ReadOld(string name) => File.ReadAllBytes(Path.Combine(AppContext.BaseDirectory, "GameModel", "OldSaves", name));

    private static byte[] Flip(byte[] data, int index)
    {
        // Works on a copy, because the whole file is the source of the other damaged versions too.
        byte[] copy = [.. data];
        copy[index] ^= 1;
        return copy;
    }

    /// <summary>
    /// A new game object makes sure that the result comes from the disk and not from memory. Null
    /// means that there is no save.
    /// </summary>
    private SyncResult? Load() => Program.CreateGame(_folder).SyncResultStorage.Load();
}
