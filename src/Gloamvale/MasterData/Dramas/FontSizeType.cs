/*
 * Names the sizes that FontSizeSetting resolves; the default value is Small, not Normal.
 */
namespace Pelvane.Gloamvale;

public enum FontSizeType
{
    Small,
    Normal,
    Large,
    ExtraLarge,
}
