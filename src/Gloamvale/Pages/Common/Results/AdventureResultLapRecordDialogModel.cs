namespace Pelvane.Gloamvale;

/// <inheritdoc/>
public sealed class AdventureResultLapRecordDialogModel(AdventureResult adventureResult) : AdventureResultLapRecordDialogModelBase(adventureResult);
