namespace Pelvane.Gloamvale;

/// <summary>The times that end a replay.</summary>
public sealed class AdventureResultLapRecordReplayDialogModel(AdventureResult adventureResult) : AdventureResultLapRecordDialogModelBase(adventureResult);
