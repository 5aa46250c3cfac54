namespace Pelvane.Gloamvale;

public enum AdventureResultDetailDialogResult
{
    Close = 0,

    /// <summary>The player wants to watch the run again.</summary>
    Replay = 1,
}
