namespace Pelvane.Gloamvale;

/// <summary>What all entries of the collection share.</summary>
internal static class GalleryCell
{
    /// <summary>Four of them fill a window.</summary>
    public const float Size = 139;
}
