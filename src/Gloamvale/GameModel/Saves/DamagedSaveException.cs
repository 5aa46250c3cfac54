namespace Pelvane.Gloamvale.Game;

/// <summary>A save file and its backup, if it has one, can't be read. They were set aside, so the game goes on without them.</summary>
public sealed class DamagedSaveException(string message, Exception innerException) : AggregateException(message, innerException);
