namespace Pelvane.Gloamvale.Game;

/// <summary>The system doesn't let the game read or write one of its files. The file is as it was.</summary>
public sealed class SaveFileException(string filePath, Exception cause) : IOException($"The file {filePath} can't be used: {cause.Message}", cause)
{
    // Windows has error numbers of its own.
    private const int NoSpace = 28;
    private const int ReadOnlyDisk = 30;
    private const int WindowsDiskFull = unchecked((int)0x80070070);
    private const int WindowsWriteProtected = unchecked((int)0x80070013);

    public string FilePath => filePath;

    /// <summary>Whether the game wanted to change the file, and not to read it.</summary>
    public bool IsSaving { get; init; }

    public SaveFileTrouble Trouble { get; init; } = cause switch
    {
        { HResult: NoSpace or WindowsDiskFull } => SaveFileTrouble.DiskFull,
        UnauthorizedAccessException or { HResult: ReadOnlyDisk or WindowsWriteProtected } => SaveFileTrouble.NoAccess,
        _ => SaveFileTrouble.Other,
    };

    /// <summary>Whether a failure comes from the file system, and not from a mistake of the game.</summary>
    internal static bool IsCause(Exception exception) => exception is IOException or UnauthorizedAccessException;
}
