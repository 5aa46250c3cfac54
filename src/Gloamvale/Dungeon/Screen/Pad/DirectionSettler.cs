namespace InGame;

/// <summary>Turns what the player holds into steps: no tap is lost, and a diagonal is not taken for a straight way.</summary>
public sealed class DirectionSettler
{
    // Two keys never go down in the same frame: wait a moment whether a straight way becomes a diagonal one.
    private const int SettlingFrames = 3;

    // Nor do they come up together: the key that stays longer is no step of its own.
    private const int LettingGoFrames = 6;

    // A key that was pressed for a window stays down still longer after it.
    private const int LeavingFrames = Time.StepsPerSecond / 4;

    private Dir? _held;
    private Dir? _tapped;

    // What has led to a step already, so that letting go of it is none.
    private Dir? _done;

    // Nor does it lead on while it stays down.
    private bool _isSpent;
    private bool _isKeptBack;
    private int _frames;

    /// <summary>What is held, or the diagonal whose keys are just being let go.</summary>
    public Dir? Meant { get; private set; }

    /// <summary>Whether a tap waits for the hero's next turn.</summary>
    public bool HasTap => _tapped is not null;

    /// <summary>Whether a direction has been pressed that has not led to anything yet.</summary>
    public bool IsStepComing => HasTap || (LeadsOn && _held != _done);

    private bool LeadsOn => _held is not null && _held == Meant && !_isSpent;

    /// <param name="dir">What is held in this frame.</param>
    /// <param name="isKeptBack">Whether an arrow is down that gives no direction, since a window lies over the floor or only diagonals count.</param>
    public void Update(Dir? dir, bool isKeptBack)
    {
        // Whoever turns while he walks presses the next key before he lets go of the last one, and means no diagonal by it.
        var isRolling = dir != _held && _frames < LettingGoFrames && _done is not null && !IsDone(dir);
        _frames = dir == _held ? _frames + 1 : 0;
        _held = dir;
        if (dir is null)
        {
            // A tap counts even if it ends before the hero can go. An arrow that is kept back is still down, and may become a diagonal.
            if (Meant is { } meant && !IsDone(meant) && (!isKeptBack || meant.IsDiagonal()))
            {
                _tapped = Meant;
            }

            (Meant, _done) = (null, null);
        }
        else if (_frames >= LettingGoFrames || isRolling || !IsHalfOfMeantDiagonal(dir.Value))
        {
            Meant = dir;
            _isSpent &= IsDone(dir);
        }

        // It leads on when it stays down, but letting go of it is no step.
        if (_isKeptBack && dir is { } held && !held.IsDiagonal())
        {
            (_done, _frames) = (dir, SettlingFrames - LeavingFrames);
        }

        _isKeptBack = isKeptBack;
    }

    /// <summary>Nothing that was given so far becomes a step, however long it stays held.</summary>
    public void Spend()
    {
        (_tapped, _done, _isSpent) = (null, _held, true);
    }

    public void ForgetTap() => _tapped = null;

    /// <summary>The dash was let go: whoever lets go of the direction a moment later means no step by it.</summary>
    public void Halt() => _frames = SettlingFrames - LettingGoFrames;

    /// <summary>The direction to go now. A tap is given once, and before what was pressed after it.</summary>
    public Dir? Take()
    {
        if (_tapped is { } tapped)
        {
            _tapped = null;
            return tapped;
        }

        if (!LeadsOn || _frames < SettlingFrames)
        {
            return null;
        }

        _done = _held;
        return _held;
    }

    /// <summary>An eighth to either side counts as the same: a stick wavers, and keys come up one after the other.</summary>
    private bool IsDone(Dir? dir) => _done is { } done && (dir == done || dir == done.DiagonallyLeft() || dir == done.DiagonallyRight());

    private bool IsHalfOfMeantDiagonal(Dir dir) =>
        Meant is { } meant && meant.IsDiagonal() && (dir == meant.DiagonallyLeft() || dir == meant.DiagonallyRight());
}
