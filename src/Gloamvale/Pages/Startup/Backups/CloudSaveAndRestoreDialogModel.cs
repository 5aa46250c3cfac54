namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>The backup beside the present game, before one replaces the other.</summary>
/// <param name="IsSaveToCloud">Whether the backup is what gets replaced.</param>
/// <param name="CloudPlayTime">Null without a backup.</param>
/// <param name="CloudModifiedTime">When the backup was made, in local time.</param>
/// <param name="LocalPlayTime">That of the present game.</param>
public sealed record CloudSaveAndRestoreDialogModel(bool IsSaveToCloud, TimeSpan? CloudPlayTime, DateTime CloudModifiedTime, TimeSpan LocalPlayTime);
