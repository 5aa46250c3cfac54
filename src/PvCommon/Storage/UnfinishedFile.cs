namespace PvCommon.Storage;

/// <summary>New content for a file. It is written beside the file and takes its place once it is complete, else it is deleted.</summary>
internal sealed class UnfinishedFile(string path) : IDisposable
{
    public const string Extension = ".unfinished";

    private const int SharingViolation = unchecked((int)0x80070020);
    private const int MostTries = 40;
    private static readonly TimeSpan Pause = TimeSpan.FromMilliseconds(50);

    private bool _isFinished;

    /// <summary>Without a buffer, so that closing it after a failed write doesn't write again.</summary>
    public FileStream Content { get; } = new(path + Extension, FileMode.Create, FileAccess.Write, FileShare.None, bufferSize: 0);

    public void Finish(bool overwrite)
    {
        // The new name must not reach the disk before the content does.
        Content.Flush(flushToDisk: true);
        Content.Dispose();
        for (var tries = 1; !_isFinished; tries++)
        {
            try
            {
                File.Move(Content.Name, path, overwrite);
                _isFinished = true;
            }
            catch (Exception exception) when (tries < MostTries && IsInUse(exception))
            {
                Thread.Sleep(Pause);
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

    /// <summary>On Windows, a virus scanner or a backup that reads the old or the new file keeps both in place for a moment.</summary>
    private bool IsInUse(Exception exception) => OperatingSystem.IsWindows() && exception switch
    {
        UnauthorizedAccessException => !new FileInfo(path).IsReadOnly,
        _ => exception.HResult == SharingViolation,
    };
}
