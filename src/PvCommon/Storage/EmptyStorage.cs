namespace PvCommon.Storage;

/// <summary>Keeps nothing.</summary>
public readonly struct EmptyStorage : IStorage
{
    public IStorage OpenFolder(string path) => this;

    public Stream OpenRead(string path) => throw new FileNotFoundException("An empty storage has no files.", path);

    public Stream OpenWrite(string path) => new EmptyStream();

    public void Replace(string path, ReadOnlySpan<byte> content)
    {
    }

    public void Delete()
    {
    }

    public void Delete(string path)
    {
    }

    public void DeleteAll()
    {
    }

    public bool Exists(string path) => false;

    public void Move(string sourceFileName, string destFileName)
    {
    }

    public void Copy(string sourceFileName, string destFileName, bool overwrite)
    {
    }

    public IEnumerable<string> GetFiles() => [];

    public IEnumerable<string> GetFolders() => [];

    /// <summary>Takes whatever is written, and stays empty.</summary>
    public sealed class EmptyStream : Stream
    {
        public override bool CanRead => true;

        public override bool CanSeek => true;

        public override bool CanWrite => true;

        public override long Length => 0;

        public override long Position
        {
            get => 0;
            set { }
        }

        public override int Read(byte[] buffer, int offset, int count) => 0;

        public override long Seek(long offset, SeekOrigin origin) => 0;

        public override void Write(byte[] buffer, int offset, int count)
        {
        }

        public override void SetLength(long value)
        {
        }

        public override void Flush()
        {
        }
    }
}
