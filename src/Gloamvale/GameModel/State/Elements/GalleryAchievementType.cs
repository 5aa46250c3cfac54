namespace Pelvane.Gloamvale;

public enum GalleryAchievementType
{
    Enemy,
    Item,
}
