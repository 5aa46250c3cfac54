using PvCommon.Storage;

namespace Gloamvale.Play.Tests.Runs;

/// <summary>A folder that asks before each change.</summary>
/// <param name="inner">The real one.</param>
/// <param name="mayChange">It may also throw, as a disk does.</param>
internal class GuardedStorage(IStorage inner, Func<FileChange, bool> mayChange) : IStorage
{
    public IStorage OpenFolder(string path) => new GuardedStorage(inner.OpenFolder(path), mayChange);

    public Stream OpenRead(string path) => inner.OpenRead(path);

    public Stream OpenWrite(string path) => throw new NotSupportedException("A save is written at once.");

    public void Replace(string path, ReadOnlySpan<byte> content)
    {
        if (mayChange(new FileChange(path, NeedsRoom: true, content.ToArray())))
        {
            inner.Replace(path, content);
        }
    }

    public void Delete() => Change("", inner.Delete);

    public void Delete(string path) => Change(path, () => inner.Delete(path));

    public void DeleteAll() => Change("", inner.DeleteAll);

    public bool Exists(string path) => inner.Exists(path);

    public void Move(string sourceFileName, string destFileName) => Change(sourceFileName, () => inner.Move(sourceFileName, destFileName));

    public void Copy(string sourceFileName, string destFileName, bool overwrite) =>
        Change(destFileName, () => inner.Copy(sourceFileName, destFileName, overwrite), needsRoom: true);

    public IEnumerable<string> GetFiles() => inner.GetFiles();

    public IEnumerable<string> GetFolders() => inner.GetFolders();

    private void Change(string name, Action change, bool needsRoom = false)
    {
        if (mayChange(new FileChange(name, needsRoom)))
        {
            change();
        }
    }
}
