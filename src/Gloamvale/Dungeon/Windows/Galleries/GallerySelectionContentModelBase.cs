namespace Pelvane.Gloamvale;

/// <summary>An entry of the collection.</summary>
/// <param name="IsUnlocked">Whether the player has met it.</param>
/// <param name="GalleryMaster">The entry.</param>
public abstract record GallerySelectionContentModelBase(bool IsUnlocked, GalleryMaster GalleryMaster)
{
    /// <summary>Its place in its part of the collection.</summary>
    public int Index { get; init; }

    /// <summary>Whether not even a shadow shows what it is.</summary>
    public bool IsHidden => !IsUnlocked && GalleryMaster.HideIfNotAquired;
}
