using System.Numerics;

namespace Quarn;

/// <summary>Plays without a window: reads what is on the screen, and uses pointer, keys and gamepad the way a player does.</summary>
public sealed class HeadlessPlayer : IInputSource
{
    private static readonly GamepadState Idle = new(0, "Gamepad", GamepadButtons.None, default, default, 0, 0);

    private readonly FrameLoop _loop;
    private readonly TextWalk _texts = new();
    private readonly HashSet<Key> _keys = [];
    private PointerState _pointer = new(0, new Vector2(-1), PointerButtons.None);
    private readonly List<KeyStroke> _strokes = [];

    public HeadlessPlayer(FrameLoop loop)
    {
        _loop = loop;
        loop.InputSource = this;
    }

    /// <summary>The gamepad in the player's hands, if any.</summary>
    public GamepadState? Gamepad { get; set; }

    /// <summary>Every text that can be read on the screen now, without tags, the rearmost first.</summary>
    public IReadOnlyList<string> Texts => [.. FindTexts().Select(static text => text.PlainContent)];

    /// <summary>The foremost element at a point of the interface, whose origin is the middle of the screen.</summary>
    public QuarnObject? GetElementAt(Vector2 point) => _loop.World.Events.GetTopmost(point);

    /// <summary>Clicks where a text stands, and so whatever button it labels.</summary>
    public void Click(string label)
    {
        var text = FindTexts().FindLast(text => text.PlainContent == label)
            ?? throw new InvalidOperationException($"Nobody can read '{label}'. {this}");
        Click(text.RectTransform.WorldBounds.Center);
    }

    public void Click(Vector2 point)
    {
        MovePointer(point, PointerButtons.Primary);
        MovePointer(point);
    }

    /// <summary>Presses at one point, moves to another over some frames, and lets go there.</summary>
    public void Drag(Vector2 from, Vector2 to, int frames = 10)
    {
        for (var i = 0; i <= frames; i++)
        {
            MovePointer(Vector2.Lerp(from, to, (float)i / frames), PointerButtons.Primary);
        }

        MovePointer(to);
    }

    /// <summary>Brings the mouse to a point, with the given buttons down from then on, and lets one frame pass.</summary>
    public void MovePointer(Vector2 point, PointerButtons buttons = PointerButtons.None, float wheel = 0)
    {
        _pointer = new PointerState(0, Canvas.ToWindow(point), buttons, wheel);
        Pass();
    }

    /// <summary>Presses a key, holds it for some frames and lets it go.</summary>
    public void Press(Key key, int frames = 1)
    {
        Hold(key);
        Pass(frames);
        Release(key);
        Pass();
    }

    /// <summary>Keeps a key down while frames pass.</summary>
    public void Hold(Key key)
    {
        if (_keys.Add(key))
        {
            _strokes.Add(new KeyStroke(key, HasControl: _keys.Contains(Key.Control)));
        }
    }

    public void Release(Key key) => _keys.Remove(key);

    /// <summary>
    /// Plays with untidy fingers. A script such as "+Up 4 +X 2 -Up -X" presses (+) keys and lets go (-) of them, and pushes the stick
    /// (@0.5,-1); a number is so many frames.
    /// </summary>
    public void Play(string script)
    {
        foreach (var word in script.Split(' '))
        {
            switch (word[0])
            {
                case '+':
                    Hold(Enum.Parse<Key>(word[1..]));
                    break;
                case '-':
                    Release(Enum.Parse<Key>(word[1..]));
                    break;
                case '@':
                    var push = word[1..].Split(',').Select(float.Parse).ToArray();
                    Gamepad = (Gamepad ?? Idle) with { LeftStick = new Vector2(push[0], push[1]) };
                    break;
                default:
                    Pass(int.Parse(word));
                    break;
            }
        }
    }

    /// <summary>Presses a button of the gamepad, which is there from then on.</summary>
    public void Press(GamepadButtons button, int frames = 1)
    {
        var idle = Gamepad ?? Idle;
        Gamepad = idle with { Buttons = idle.Buttons | button };
        Pass(frames);
        Gamepad = idle;
        Pass();
    }

    public void Type(string text)
    {
        _strokes.AddRange(text.Select(static character => new KeyStroke(null, character)));
        Pass();
    }

    public override string ToString() => $"On the screen: {string.Join(" | ", Texts)}";

    void IInputSource.Read(InputSnapshot snapshot)
    {
        snapshot.Pointers.Add(_pointer);
        foreach (var key in _keys)
        {
            snapshot.Keys.Add(key);
        }

        snapshot.Strokes.AddRange(_strokes);
        if (Gamepad is { } gamepad)
        {
            snapshot.Gamepads.Add(gamepad);
        }

        _pointer = _pointer with { Wheel = 0 };
        _strokes.Clear();
    }

    private void Pass(int frames = 1)
    {
        for (var i = 0; i < frames; i++)
        {
            _loop.Step();
        }
    }

    private List<Text> FindTexts()
    {
        _texts.Found.Clear();
        foreach (var canvas in _loop.World.Get<DrawPasses>().All.OfType<Canvas>().Where(static canvas => canvas.CanStart))
        {
            _texts.Run(canvas);
        }

        return _texts.Found;
    }

    private sealed class TextWalk : GraphicWalk
    {
        private const float LeastAlpha = 0.02f;

        public List<Text> Found { get; } = [];

        protected override void Visit(Graphic graphic, in GraphicContext context)
        {
            if (graphic is Text { Content.Length: > 0 } text
                && context.Alpha * text.Color.A * text.Tint.A > LeastAlpha
                && context.Clip?.Overlaps(text.RectTransform.WorldBounds) != false)
            {
                Found.Add(text);
            }
        }
    }
}
