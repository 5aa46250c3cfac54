/*
 * Selects the distance formula in Solid.Distance, and so what Size means.
 */
namespace Gloamvale.Content.Pictures.Rendering;

internal enum SolidKind
{
    Ellipsoid,
    RoundCone,
    Box,
    Disc,
    Ring,
    Hull,
}
