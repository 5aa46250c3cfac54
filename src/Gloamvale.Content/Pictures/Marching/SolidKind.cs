namespace Gloamvale.Content.Pictures.Marching;

internal enum SolidKind
{
    Ellipsoid,
    RoundCone,
    Box,
    Disc,
    Ring,
    Hull,
}
