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
    float RightTrigger)
{
    private const float PressedAt = 0.5f;

    /// <summary>Lower, since no finger keeps a trigger quite still.</summary>
    private const float ReleasedAt = 0.4f;

    private static readonly GamepadButtons[] Analog =
    [
        GamepadButtons.LeftTrigger, GamepadButtons.RightTrigger,
        GamepadButtons.LeftStickUp, GamepadButtons.LeftStickRight, GamepadButtons.LeftStickDown, GamepadButtons.LeftStickLeft,
    ];

    private GamepadButtons Pressed { get; init; }

    /// <summary>How far the foremost of these buttons is pressed, from 0 to 1.</summary>
    public float GetValue(GamepadButtons buttons)
    {
        var value = (Buttons & buttons) != 0 ? 1f : 0;
        foreach (var button in Analog)
        {
            value = (buttons & button) != 0 ? MathF.Max(value, GetAnalogValue(button)) : value;
        }

        return value;
    }

    public bool IsDown(GamepadButtons buttons) => (Pressed & buttons) != 0;

    /// <summary>Finds out what is pressed.</summary>
    /// <param name="former">The same gamepad one frame before.</param>
    internal GamepadState Press(GamepadState? former)
    {
        var pressed = Buttons;
        foreach (var button in Analog)
        {
            pressed |= GetAnalogValue(button) > (former?.IsDown(button) == true ? ReleasedAt : PressedAt) ? button : GamepadButtons.None;
        }

        return this with { Pressed = pressed };
    }

    private float GetAnalogValue(GamepadButtons button) => button switch
    {
        GamepadButtons.LeftTrigger => LeftTrigger,
        GamepadButtons.RightTrigger => RightTrigger,
        GamepadButtons.LeftStickUp => LeftStick.Y,
        GamepadButtons.LeftStickRight => LeftStick.X,
        GamepadButtons.LeftStickDown => -LeftStick.Y,
        _ => -LeftStick.X,
    };
}
