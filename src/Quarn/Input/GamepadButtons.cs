namespace Quarn;

/// <summary>
/// Buttons by their place, not by the letter printed on them. A trigger or stick that is moved far enough counts as a button
/// too. Several together stand for any of them.
/// </summary>
[Flags]
public enum GamepadButtons
{
    None = 0,
    South = 1 << 0,
    East = 1 << 1,
    West = 1 << 2,
    North = 1 << 3,
    LeftShoulder = 1 << 4,
    RightShoulder = 1 << 5,
    Select = 1 << 6,
    Start = 1 << 7,
    LeftStick = 1 << 8,
    RightStick = 1 << 9,
    Up = 1 << 10,
    Right = 1 << 11,
    Down = 1 << 12,
    Left = 1 << 13,
    LeftTrigger = 1 << 14,
    RightTrigger = 1 << 15,
    LeftStickUp = 1 << 16,
    LeftStickRight = 1 << 17,
    LeftStickDown = 1 << 18,
    LeftStickLeft = 1 << 19,
}
