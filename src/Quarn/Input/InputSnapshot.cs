namespace Quarn;

/// <summary>What all devices say at the start of a frame. It holds for the whole frame.</summary>
public sealed class InputSnapshot
{
    public List<PointerState> Pointers { get; } = [];

    public HashSet<Key> Keys { get; } = [];

    public List<GamepadState> Gamepads { get; } = [];

    /// <summary>What was typed since the last frame, in its order.</summary>
    public List<KeyStroke> Strokes { get; } = [];

    public void Clear()
    {
        Pointers.Clear();
        Keys.Clear();
        Gamepads.Clear();
        Strokes.Clear();
    }
}
