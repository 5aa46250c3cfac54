namespace Gloamvale.Play.Tests;

/// <summary>The files of one player. They outlast the game, so that a test can start it again.</summary>
internal sealed class DataFolder : IDisposable
{
    public string Path { get; } = Directory.CreateTempSubdirectory("gloamvale").FullName;

    public string this[string name] => System.IO.Path.Combine(Path, name);

    public void Dispose() => Directory.Delete(Path, recursive: true);
}
