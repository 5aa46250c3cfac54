namespace Pelvane.Gloamvale;

/// <summary>What the shops sell, and what is new there.</summary>
public sealed class ShopModel : ChildModelBase
{
}
