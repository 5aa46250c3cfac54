namespace Pelvane.Gloamvale;

/// <summary>What the player owns.</summary>
public sealed class ItemModel : ChildModelBase
{
}
