namespace Pelvane.Gloamvale;

public enum ShopMasterType
{
    Gold,
    Medal,
}
