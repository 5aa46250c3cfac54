namespace Pelvane.Gloamvale.UI;

/// <summary>An item in a list that only shows it.</summary>
public abstract record ItemContentModel(ItemThumbnailContentModel Thumbnail, string DisplayName);
