/*
 * Tells upright screens from wide ones, with fixed numeric values.
 */
namespace Pelvane.Gloamvale.UI;

public sealed partial class AspectRatioFitter
{
    public enum OrientationType
    {
        Portrait = 0,
        Landscape = 1,
    }
}
