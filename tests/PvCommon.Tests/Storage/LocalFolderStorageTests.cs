using System.Text;
using PvCommon.Storage;

namespace PvCommon.Tests.Storage;

public sealed class LocalFolderStorageTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("storage").FullName;
    private readonly LocalFolderStorage _storage;

    public LocalFolderStorageTests() => _storage = new LocalFolderStorage(Path.Combine(_folder, "data"));

    public void Dispose() => Directory.Delete(_folder, true);

    [Fact]
    public void NoPathLeavesTheFolder()
    {
        var neighbour = Path.Combine(_folder, "data2", "file");
        Directory.CreateDirectory(Path.GetDirectoryName(neighbour)!);
        File.WriteAllText(neighbour, "");
        foreach (var path in (string[])["../data2/file", "a/../../data2/file", neighbour, ".."])
        {
            Assert.Throws<ArgumentException>(() => _storage.Exists(path));
            Assert.Throws<ArgumentException>(() => _storage.Delete(path));
            Assert.Throws<ArgumentException>(() => _storage.Replace(path, []));
            Assert.Throws<ArgumentException>(() => _storage.OpenFolder(path));
        }

        Assert.Throws<ArgumentException>(() => _storage.Delete(""));
        Assert.Throws<ArgumentException>(() => _storage.Delete("a/.."));
        Assert.True(File.Exists(neighbour));
    }

    [Fact]
    public void FilesAreListedByTheirPathsAndFoldersByTheirNames()
    {
        var storage = new LocalFolderStorage(_storage.BasePath + Path.DirectorySeparatorChar);
        storage.OpenFolder("Game/Replays").Write("1.dat", "kept");
        storage.Write("a", "gone");
        storage.Write("b", "gone");

        Assert.Equal(OperatingSystem.IsLinux(), !storage.Exists("A"));
        Assert.Equal(["Game"], storage.GetFolders());
        Assert.Equal(["gone", "gone"], storage.GetFiles().Select(storage.ReadString));
        storage.DeleteAll();
        Assert.Empty(storage.GetFiles());
        Assert.Equal("kept", storage.ReadString("Game/Replays/1.dat"));
    }

    [Fact]
    public async Task AnotherProgramThatReadsAFileForAMomentStopsNoWrite()
    {
        _storage.Write("save", "old");
        var reader = new FileStream(Path.Combine(_storage.BasePath, "save"), FileMode.Open, FileAccess.Read, FileShare.Read);
        var writing = Task.Run(() => _storage.Replace("save", "new"u8));
        await Task.Delay(200);
        reader.Dispose();
        await writing;

        Assert.Equal("new", _storage.ReadString("save"));
    }

    [Fact]
    public void NothingIsOverwrittenUnasked()
    {
        _storage.Write("old", "old");
        _storage.Write("new", "new");

        Assert.Throws<IOException>(() => _storage.Move("old", "new"));
        Assert.Throws<IOException>(() => _storage.Copy("old", "new", false));
        Assert.Equal("new", _storage.ReadString("new"));
        _storage.Copy("old", "new", true);
        Assert.Equal("old", _storage.ReadString("new"));

        var missing = Assert.Throws<FileNotFoundException>(() => _storage.Move("missing", "elsewhere"));
        Assert.Equal(Path.Combine(_storage.BasePath, "missing"), missing.FileName);
    }

    [Fact]
    public void ACopyReplacesTheOldFileOnlyOnceItIsComplete()
    {
        _storage.Write("save", "the newest save");
        _storage.Write("backup", "the last backup");
        using var reader = new StreamReader(_storage.OpenRead("backup"));

        _storage.Copy("save", "backup", true);

        Assert.Equal("the last backup", reader.ReadToEnd());
        Assert.Equal("the newest save", _storage.ReadString("backup"));
    }

    [Fact]
    public void AFailedWriteLeavesNothingBehind()
    {
        _storage.OpenFolder("taken");
        _storage.Write("save", "kept");

        Assert.ThrowsAny<SystemException>(() => _storage.Write("taken", "lost"));
        Assert.ThrowsAny<SystemException>(() => _storage.Copy("save", "taken", true));
        Assert.Equal(["save"], Directory.GetFiles(_storage.BasePath).Select(Path.GetFileName));
    }

    [Fact]
    public void TextsAreUtf8WithoutAMark()
    {
        _storage.Write("text", "灯り");
        Assert.Equal("灯り"u8.ToArray(), _storage.ReadBytes("text"));
        _storage.Write("text", [.. Encoding.UTF8.GetPreamble(), .. "灯"u8]);
        Assert.Equal("灯", _storage.ReadString("text"));
    }

    [Fact]
    public void AKeyThatWasNeverWrittenHasNoText()
    {
        var settings = new LocalFolderKeyValueStorage(_storage.BasePath, "Option");
        var keys = settings.Keys;
        Assert.Null(settings.Read("config"));
        settings.Write("config", "");
        settings.Write("gdpr", "yes");
        Assert.Equal([("config", ""), ("gdpr", "yes")], settings.ReadAll().Order());
        Assert.Equal(["config", "gdpr"], keys.Order());
        Assert.Equal(["config.dat", "gdpr.dat"], Directory.GetFiles(Path.Combine(_storage.BasePath, "Option")).Select(Path.GetFileName).Order());
        settings.Delete("config");
        Assert.Null(settings.Read("config"));
    }
}
