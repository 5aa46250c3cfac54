/*
 * Names the expressions that a pose carries and Eyes paints.
 */
namespace Gloamvale.Content.Pictures.Figures;

internal enum Face
{
    Calm,
    Fierce,
    Hurt,
    Asleep,
    Happy,
    Surprised,
    Yawning,
    Smiling,
    Dazed,
    Crying,
    Wincing,
    Puzzled,
    HalfShut,
    Shut,
}
