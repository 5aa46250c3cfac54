using System.Numerics;
using Quarn;

namespace InGame.FirstWalk;

/// <summary>The direction that the player asks for with keys, number pad, gamepad or mouse.</summary>
/// <param name="findWay">From the hero to a place in the window, in the world's units.</param>
public sealed class DirectionInput(Func<Vector2, Vector2> findWay)
{
    private const float DeadZone = 0.3f;
    private const float Reach = 40;

    // Two keys never go down in the same frame: wait a moment whether a straight way becomes a diagonal one.
    private const int SettlingFrames = 3;

    private static readonly (Key Key, Dir Dir)[] NumberPad =
    [
        (Key.Pad8, Dir.N), (Key.Pad9, Dir.NE), (Key.Pad6, Dir.E), (Key.Pad3, Dir.SE),
        (Key.Pad2, Dir.S), (Key.Pad1, Dir.SW), (Key.Pad4, Dir.W), (Key.Pad7, Dir.NW),
    ];

    private Dir? _held;
    private Dir? _tapped;
    private bool _isTaken;
    private int _frames;

    /// <summary>Looks at the devices; call it once in every frame.</summary>
    public void Read()
    {
        var dir = Find();
        if (dir == _held)
        {
            _frames++;
            return;
        }

        // A tap counts even if it ends before the hero can go; the last key of a diagonal let go doesn't.
        if (dir is null && !_isTaken)
        {
            _tapped = _held;
        }

        _isTaken &= _held is not null;
        _held = dir;
        _frames = 0;
    }

    /// <summary>The direction to go now. A tap is given once.</summary>
    public Dir? Take()
    {
        var dir = _held is not null && _frames >= SettlingFrames ? _held : _tapped;
        _isTaken |= dir == _held;
        _tapped = null;
        return dir;
    }

    private static bool IsDown(Key key, GamepadButtons button) => Input.IsDown(key) || Input.IsDown(button);

    private static Dir? ToDir(Vector2 way)
    {
        var eighths = (int)MathF.Round(MathF.Atan2(way.X, way.Y) / (MathF.PI / 4));
        return (Dir)((eighths + 8) % 8);
    }

    private Dir? Find()
    {
        foreach (var (key, dir) in NumberPad)
        {
            if (Input.IsDown(key))
            {
                return dir;
            }
        }

        var way = new Vector2(
            (IsDown(Key.Right, GamepadButtons.Right) ? 1 : 0) - (IsDown(Key.Left, GamepadButtons.Left) ? 1 : 0),
            (IsDown(Key.Up, GamepadButtons.Up) ? 1 : 0) - (IsDown(Key.Down, GamepadButtons.Down) ? 1 : 0));
        for (var i = 0; i < Input.Gamepads.Count; i++)
        {
            if (Input.Gamepads[i].LeftStick.Length() > DeadZone)
            {
                way = Input.Gamepads[i].LeftStick;
            }
        }

        if (Input.IsDown(PointerButtons.Primary) && findWay(Input.Pointers[0].Position) is var toPointer && toPointer.Length() > Reach)
        {
            way = toPointer;
        }

        return way == Vector2.Zero ? null : ToDir(way);
    }
}
