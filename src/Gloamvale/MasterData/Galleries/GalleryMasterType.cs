namespace Pelvane.Gloamvale;

public enum GalleryMasterType
{
    Enemy,
    Item,
    Equipment,
}
