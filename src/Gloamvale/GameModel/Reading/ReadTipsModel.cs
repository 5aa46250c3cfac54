namespace Pelvane.Gloamvale;

/// <summary>Remembers which tips the player has read.</summary>
public sealed class ReadTipsModel : ChildModelBase
{
}
