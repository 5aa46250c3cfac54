namespace Pelvane.Gloamvale;

public enum ItemGuideConditionType
{
    Category = 1,
    MasterId = 2,
}
