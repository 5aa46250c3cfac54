namespace Pelvane.Gloamvale;

/// <summary>Remembers which story scenes the player has seen.</summary>
public sealed class ReadDramaModel : ChildModelBase
{
}
