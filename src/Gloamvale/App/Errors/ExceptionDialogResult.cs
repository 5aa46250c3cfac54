namespace Pelvane.Gloamvale;

/// <summary>What the player has answered to an error.</summary>
public enum ExceptionDialogResult
{
    None = 0,

    /// <summary>To the title, without the run that was suspended.</summary>
    DeleteDungeonInterruptionDataAndLogout = 1,

    /// <summary>To the title.</summary>
    Logout = 2,
}
