using PvCommon.Storage;

namespace Gloamvale.Play.Tests.Runs;

/// <summary>A folder that asks before each change.</summary>
/// <param name="inner">The real one.</param>
/// <param name="mayChange">Is told whether the change needs room on the disk. It may also throw, as a disk does.</param>
internal class GuardedStorage(IStorage inner, Func<bool, bool> mayChange) : IStorage
{
    public IStorage OpenFolder(string path) => new GuardedStorage(inner.OpenFolder(path), mayChange);

    public Stream OpenRead(string path) => inner.OpenRead(path);

    public Stream OpenWrite(string path) => throw new NotSupportedException("A save is written at once.");

    public void Replace(string path, ReadOnlySpan<byte> content)
    {
        if (mayChange(true))
        {
            inner.Replace(path, content);
        }
    }

    public void Delete() => Change(inner.Delete);

    public void Delete(string path) => Change(() => inner.Delete(path));

    public void DeleteAll() => Change(inner.DeleteAll);

    public bool Exists(string path) => inner.Exists(path);

    public void Move(string sourceFileName, string destFileName) => Change(() => inner.Move(sourceFileName, destFileName));

    public void Copy(string sourceFileName, string destFileName, bool overwrite) =>
        Change(() => inner.Copy(sourceFileName, destFileName, overwrite), needsRoom: true);

    public IEnumerable<string> GetFiles() => inner.GetFiles();

    public IEnumerable<string> GetFolders() => inner.GetFolders();

    private void Change(Action change, bool needsRoom = false)
    {
        if (mayChange(needsRoom))
        {
            change();
        }
    }
}
