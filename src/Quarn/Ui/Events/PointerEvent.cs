using System.Numerics;

namespace Quarn;

/// <summary>What one button of a mouse, or one finger, does to the interface. Places are in the interface's units, y up.</summary>
/// <param name="PointerId">0 for the mouse, others for fingers.</param>
/// <param name="Button">The button that is meant.</param>
/// <param name="Position">Where the pointer is.</param>
/// <param name="PressPosition">Where the button went down last.</param>
/// <param name="Delta">The way since the last frame.</param>
/// <param name="Scroll">Notches of the wheel, up is positive.</param>
/// <param name="IsDragging">Whether the pointer has moved too far for a click.</param>
/// <param name="ClickCount">2 for the second of two quick clicks, and so on.</param>
/// <param name="Target">The foremost element under the pointer, if any.</param>
public readonly record struct PointerEvent(
    int PointerId,
    PointerButtons Button,
    Vector2 Position,
    Vector2 PressPosition,
    Vector2 Delta,
    float Scroll,
    bool IsDragging,
    int ClickCount,
    QuarnObject? Target);
