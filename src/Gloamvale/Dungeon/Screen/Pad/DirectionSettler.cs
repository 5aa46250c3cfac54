namespace InGame;

/// <summary>Turns what the player holds into steps: no tap is lost, and a diagonal is not taken for a straight way.</summary>
public sealed class DirectionSettler
{
    // Two keys never go down in the same frame: wait a moment whether a straight way becomes a diagonal one.
    private const int SettlingFrames = 3;

    private Dir? _held;
    private Dir? _tapped;
    private bool _isTaken;
    private int _frames;

    /// <param name="dir">What is held in this frame.</param>
    public void Update(Dir? dir)
    {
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
}
