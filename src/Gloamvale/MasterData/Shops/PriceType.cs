/*
 * Numbers the kinds of Price from 1, so 0 names none.
 */
namespace Pelvane.Gloamvale;

public enum PriceType
{
    Gold = 1,
    Medal = 2,
}
