using System.Numerics;

namespace Quarn;

/// <summary>One attached gamepad at the start of a frame. Sticks and triggers run to 1; up is positive.</summary>
public readonly record struct GamepadState(
    int Id,
    string Name,
    GamepadButtons Buttons,
    Vector2 LeftStick,
    Vector2 RightStick,
    float LeftTrigger,
    float RightTrigger);
