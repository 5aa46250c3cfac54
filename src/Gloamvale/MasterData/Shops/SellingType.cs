/*
 * Tells goods that sell repeatedly (0, the default) from those sold once (1).
 */
namespace Pelvane.Gloamvale;

public enum SellingType
{
    Anytime,
    JustOnce,
}
