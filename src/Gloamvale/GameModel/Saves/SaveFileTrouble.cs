namespace Pelvane.Gloamvale.Game;

/// <summary>Why the system doesn't let the game use a file.</summary>
public enum SaveFileTrouble
{
    Other,
    DiskFull,

    /// <summary>The disk is read-only, or the player's account lacks the right.</summary>
    NoAccess,

    /// <summary>Another copy of the game holds the data folder.</summary>
    GameIsRunning,
}
