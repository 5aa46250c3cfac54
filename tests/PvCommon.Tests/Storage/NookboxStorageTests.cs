using PvCommon.Storage;

namespace PvCommon.Tests.Storage;

public sealed class NookboxStorageTests
{
    [Fact]
    public void AClosedFileIsKeptUnderItsKeyUntilItsFolderIsEmptied()
    {
        var disk = new LocalFolderStorage(Directory.CreateTempSubdirectory("preferences").FullName);
        var preferences = new LocalFolderKeyValueStorage(disk);
        var root = new NookboxStorage("B", preferences);
        using (var file = root.OpenFolder("F").OpenWrite("N"))
        {
            file.Write("abc"u8);
            file.Position = 1;
        }

        root.Write("../kept", "kept");
        root.OpenRead("missing").Dispose();
        Assert.Equal(("YWJj", "abc", false), (preferences.Read("B_F_N"), root.OpenFolder("F").ReadString("N"), root.Exists("missing")));

        root.OpenFolder("F").DeleteAll();
        Assert.Equal(("kept", 1), (root.ReadString("../kept"), preferences.Keys.Count()));
        disk.Delete();
    }
}
