namespace Pelvane.Gloamvale;

public enum DocumentItemType
{
    Text = 1,
    Header = 2,
    OpenUrlButton = 3,
}
