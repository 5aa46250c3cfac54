namespace Quarn;

/// <summary>What all devices say at the start of a frame. It holds for the whole frame.</summary>
public sealed class InputSnapshot
{
    public List<PointerState> Pointers { get; } = [];

    public HashSet<Key> Keys { get; } = [];

    public List<GamepadState> Gamepads { get; } = [];

    /// <summary>Text typed since the last frame, line breaks and backspaces included.</summary>
    public string Text { get; set; } = "";

    public void Clear()
    {
        Pointers.Clear();
        Keys.Clear();
        Gamepads.Clear();
        Text = "";
    }
}
