namespace Pelvane.Gloamvale;

/// <summary>What the village hands out and asks.</summary>
public sealed class HomeModel : ChildModelBase
{
}
