namespace Pelvane.Gloamvale;

public enum ItemStorageType
{
    Baggage,
    Storehouse,
}
