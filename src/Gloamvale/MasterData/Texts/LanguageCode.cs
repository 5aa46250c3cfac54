namespace Pelvane.Gloamvale;

public enum LanguageCode
{
    Undefined,
    Ja,
    En,
    Zht,
}
