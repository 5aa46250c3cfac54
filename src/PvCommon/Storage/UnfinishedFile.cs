namespace PvCommon.Storage;

/// <summary>New content for a file. It is written beside the file and takes its place once it is complete, else it is deleted.</summary>
internal sealed class UnfinishedFile(string path) : IDisposable
{
    public const string Extension = ".unfinished";

    private bool _isFinished;

    /// <summary>Without a buffer, so that closing it after a failed write doesn't write again.</summary>
    public FileStream Content { get; } = new(path + Extension, FileMode.Create, FileAccess.Write, FileShare.None, bufferSize: 0);

    public void Finish(bool overwrite)
    {
        // The new name must not reach the disk before the content does.
        Content.Flush(flushToDisk: true);
        Content.Dispose();
        for (var tries = 0; !_isFinished; tries++)
        {
            try
            {
                File.Move(Content.Name, path, overwrite);
                _isFinished = true;
            }
            catch (UnauthorizedAccessException) when (OperatingSystem.IsWindows() && tries < 40)
            {
                // A virus scanner or a backup that reads the old file keeps its place for a moment.
                Thread.Sleep(50);
            }
        }
    }

    public void Dispose()
    {
        Content.Dispose();
        if (!_isFinished)
        {
            File.Delete(Content.Name);
        }
    }
}
