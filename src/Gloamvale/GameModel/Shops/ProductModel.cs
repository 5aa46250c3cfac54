namespace Pelvane.Gloamvale;

/// <summary>Goods with a price.</summary>
public sealed class ProductModel : ChildModelBase
{
}
