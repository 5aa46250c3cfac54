namespace Pelvane.Gloamvale;

/// <summary>The collection of monsters and things.</summary>
public sealed class GalleryModel : ChildModelBase
{
}
