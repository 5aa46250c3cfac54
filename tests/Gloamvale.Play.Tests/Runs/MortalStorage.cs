using PvCommon.Storage;

namespace Gloamvale.Play.Tests.Runs;

/// <summary>A folder as it is left behind by a program that dies after some changes to its files.</summary>
internal sealed class MortalStorage(IStorage inner, MortalStorage.Life life) : IStorage
{
    public IStorage OpenFolder(string path) => new MortalStorage(inner.OpenFolder(path), life);

    public Stream OpenRead(string path) => inner.OpenRead(path);

    public Stream OpenWrite(string path) => throw new NotSupportedException("A save is written at once.");

    public void Replace(string path, ReadOnlySpan<byte> content)
    {
        if (life.Spend())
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
        Change(() => inner.Copy(sourceFileName, destFileName, overwrite));

    public IEnumerable<string> GetFiles() => inner.GetFiles();

    public IEnumerable<string> GetFolders() => inner.GetFolders();

    private void Change(Action change)
    {
        if (life.Spend())
        {
            change();
        }
    }

    /// <summary>The changes that are left before the program dies.</summary>
    internal sealed class Life(int changes)
    {
        private int _spent;

        public int Spent => Volatile.Read(ref _spent);

        public bool IsOver => Spent >= changes;

        public bool Spend() => Interlocked.Increment(ref _spent) <= changes;
    }
}
