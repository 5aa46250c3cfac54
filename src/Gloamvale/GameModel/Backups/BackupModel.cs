namespace Pelvane.Gloamvale;

/// <summary>Puts the player's whole progress into one block, and back.</summary>
public sealed class BackupModel : ChildModelBase
{
}
