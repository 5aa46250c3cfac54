namespace Pelvane.Gloamvale;

/// <summary>Finds the help that explains an item.</summary>
public sealed class ItemGuideModel : ChildModelBase
{
}
