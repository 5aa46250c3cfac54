using System.Numerics;

namespace Quarn;

/// <summary>A mouse or a finger at the start of a frame.</summary>
/// <param name="Id">0 for the mouse, others for fingers.</param>
/// <param name="Position">In pixels from the window's lower left corner.</param>
/// <param name="Buttons">Which buttons are down; a finger is the primary one.</param>
/// <param name="Wheel">Notches turned since the last frame, up is positive.</param>
public readonly record struct PointerState(int Id, Vector2 Position, PointerButtons Buttons, float Wheel = 0)
{
    public bool IsMouse => Id == 0;
}
