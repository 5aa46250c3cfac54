using Pelvane.Gloamvale.ResourceModel;
using PvCommon.Audio;

namespace InGame;

/// <summary>
/// Turns what the player presses into acts, polled once per frame while the run waits for it. Dashes go on by themselves,
/// along passages or to what lies ahead, until something is worth a halt.
/// </summary>
internal sealed class PlayerControl(MainSystem sys, AdjacentEnemyChecker adjacentEnemyChecker, Func<AIDashNavigator> createNavigator)
{
    /// <summary>How long the step button is held before more than one turn passes.</summary>
    private const int FirstStepFrames = Time.StepsPerSecond / 4;

    private bool _isStepping;
    private int _steppingStart;

    // An enemy, a window or another key has come in between; the step button has to be pressed anew.
    private bool _isSteppingStopped;
    private AudioSequencer? _steppingSound;
    private bool _isAIDashNavigating;
    private int _prevTurnPlayerHp;

    /// <summary>Whether the last step, or what it led to, ends the dash.</summary>
    public bool IsDashStopped { get; set; }

    private KeyPad KeyPad => sys.KeyPad;

    private Player Player => sys.Player;

    private Floor Floor => sys.Floor;

    private AIDashNavigator AIDashNavigator => field ??= createNavigator();

    private bool IsDirectionHeld => KeyPad.PrevInputType == KeyPadInputType.Move;

    public void StopSteppingSound()
    {
        _steppingSound?.Stop();
        _steppingSound = null;
    }

    public void StopStepping()
    {
        if (_isStepping)
        {
            _isSteppingStopped = true;
            StopSteppingSound();
        }
    }

    /// <summary>A tip or the bag may open while the step button is held. The player then reads instead of waiting.</summary>
    public void StopSteppingUnderWindow()
    {
        if (_isStepping && KeyPad.IsCovered)
        {
            StopStepping();
        }
    }

    public void CheckInput()
    {
        if (_isStepping && !KeyPad.Step.Pressed)
        {
            _isStepping = false;
            Player.PlayWalk();
            StopSteppingSound();
        }

        if (sys.GameState == GameState.ChangeInDirection)
        {
            ChangeInDirection();
            return;
        }

        if (!KeyPad.Exists() || TryAIDashNavigate())
        {
            return;
        }

        // Whoever strikes while he walks doesn't let go of the direction first.
        var isStriking = KeyPad.IsActComing && !KeyPad.IsStepComing;
        if (!isStriking && ((KeyPad.IsMove(out var dir) && MoveOrDash(dir)) || KeyPad.IsStepComing))
        {
            StopStepping();
            return;
        }

        // Whoever has run into a monster strikes it with the direction still held.
        if (KeyPad.TakeAttack())
        {
            Attack();
        }
        else if (KeyPad.IsDirection(out _, out _))
        {
            StopStepping();
            sys.ChangeGameState(GameState.ChangeInDirection);
        }
        else if (KeyPad.TakeStep())
        {
            _isStepping = true;
            _isSteppingStopped = false;
            _steppingStart = Time.FrameCount;
            _steppingSound ??= sys.Play(SoundEffects.PlayerStepping);
            sys.ExecutePlayerStepping();
        }
        else if (_isStepping && !_isSteppingStopped)
        {
            if (Time.FrameCount - _steppingStart >= FirstStepFrames)
            {
                sys.ExecutePlayerStepping();
            }
        }
        else if (KeyPad.Map.Pressed)
        {
            DeselectButton();
            sys.ChangeGameState(GameState.DisplayMinimap);
            sys.Play(SoundEffects.SystemOpenDialog);
        }
        else
        {
            DeselectButton();
        }
    }

    /// <summary>Whether a direction is only still held, and has nowhere to lead.</summary>
    public bool IsDashOver(bool isAIDash) => KeyPad.IsDashMode && IsDirectionHeld && IsStopDash(isAIDash);

    /// <summary>The attack key must not press a button that was clicked earlier. A window or scene above the run keeps its selection.</summary>
    public void DeselectButton()
    {
        var events = sys.Object.World.Events;
        if (events.Selected is { } selected && (selected.GetComponentInParent<KeyPad>() is not null || !KeyPad.IsCovered))
        {
            events.Selected = null;
        }
    }

    private void ChangeInDirection()
    {
        if (!KeyPad.IsDirection(out var dir, out var isDirectionWait))
        {
            Player.HideDirection();
            sys.ChangeGameState(GameState.WaitInput);
        }
        else if (!isDirectionWait && dir != Player.Dir)
        {
            Player.ShowDirection(dir, Floor);
            Player.PlayWalk(dir);
        }
        else if (KeyPad.TakeAttack())
        {
            Player.HideDirection();
            Attack();
        }
    }

    private void Attack()
    {
        StopStepping();
        KeyPad.Attack.CancelNavigation();
        sys.ExecutePlayerAttack();
    }

    /// <summary>False when nothing comes of the step.</summary>
    private bool MoveOrDash(Dir dir)
    {
        var isAIDash = false;
        var isStopDashAfterMove = false;
        if (KeyPad.IsDashMode)
        {
            if (IsDirectionHeld && sys.IsPassageCell(Player.Loc))
            {
                dir = GetAutoDashDirForPassage(dir);
            }
            else if (KeyPad.IsAIDashMode && !IsDirectionHeld)
            {
                dir = GetAIDashDir(dir, out isAIDash, out isStopDashAfterMove);
            }
        }

        sys.ExecutePlayerMove(dir, isAIDash, isStopDashAfterMove);
        return sys.GameState != GameState.WaitInput;
    }

    /// <summary>Goes on with a run that steers itself; false when there is none, or when it has just ended.</summary>
    private bool TryAIDashNavigate()
    {
        var isHurt = Player.Hp < _prevTurnPlayerHp;
        _prevTurnPlayerHp = Player.Hp;
        if (!_isAIDashNavigating)
        {
            return false;
        }

        // An arrow that was tapped on his way must not lead on when he has halted.
        KeyPad.ForgetTap();
        if (!isHurt && !IsStopDash(isAIDash: true))
        {
            if (AIDashNavigator.IsNavigating && AIDashNavigator.Navigate(null) is { } step)
            {
                sys.ExecutePlayerMove(step.Dir, isAIDash: true, step.IsArrival);
                return true;
            }

            if (sys.IsPassageCell(Player.Loc) && GetAIDashDirForPassage(Player.Dir) is { } dir)
            {
                sys.ExecutePlayerMove(dir, isAIDash: true, isStopDashAfterMove: false);
                return true;
            }
        }

        StopAIDash();
        return false;
    }

    private void StopAIDash()
    {
        _isAIDashNavigating = false;
        AIDashNavigator.Clear();
        adjacentEnemyChecker.ClearPrev();
        var dir = adjacentEnemyChecker.Update(Player, sys.GetEnemies(), Floor);
        if (dir != Player.Dir)
        {
            Player.PlayWalk(dir);
        }
    }

    private Dir GetAIDashDir(Dir inputDir, out bool isAIDash, out bool isStopDashAfterMove)
    {
        isStopDashAfterMove = false;
        Dir? dir = null;
        if (sys.IsPassageCell(Player.Loc) || (CanPlayerAdvance(inputDir) && sys.IsPassageCell(Player.Loc.Forward(inputDir))))
        {
            dir = GetAIDashDirForPassage(inputDir);
        }
        else if (Floor.IsRoomCell(Player.Loc) && AIDashNavigator.Navigate(inputDir) is { } step)
        {
            dir = step.Dir;
            isStopDashAfterMove = step.IsArrival;
        }

        isAIDash = dir is not null;
        _isAIDashNavigating |= isAIDash;
        return dir ?? inputDir;
    }

    /// <summary>Follows a passage's bends while a direction is held.</summary>
    private Dir GetAutoDashDirForPassage(Dir dir)
    {
        var front = Player.Dir;
        if (CanPlayerAdvance(dir) || !(CanPlayerAdvance(front) || CanPlayerAdvance(front.Opposite())))
        {
            return dir;
        }

        return new[] { front, front.Right(), front.Left() }.Where(CanPlayerAdvance).FirstOrDefault(front);
    }

    /// <summary>The only way on, if there is but one.</summary>
    private Dir? GetAIDashDirForPassage(Dir dir)
    {
        if (CanPlayerAdvance(dir))
        {
            return dir;
        }

        return Array.FindAll(dir.Forwards5(), CanPlayerAdvance) is [var only] ? only : null;
    }

    private bool CanPlayerAdvance(Dir dir) => Floor.CanAdvance(Player.Loc, dir, canMoveWater: false);

    private bool IsStopDash(bool isAIDash) =>
        IsDashStopped
        || Player.Satiety == 0
        || Player.IsStatus(StatusType.Confusion)
        || sys.FindFieldItem(Player.Loc) is { } fieldItem && !Player.CanAddItem(fieldItem.Item)
        || Array.Exists(Player.Dir.Forwards5(), dir => IsWorthStopping(Player.Loc.Forward(dir), isAIDash))
        || (!Player.Dir.IsDiagonal() && IsAtDoor(isAIDash))
        || Floor.GetNumberOfPassages(Player.Loc) > 2;

    private bool IsWorthStopping(Loc loc, bool isAIDash) =>
        sys.ExistsEnemy(loc)
        || (!isAIDash && (sys.FindFieldItem(loc) is not null || sys.FindFieldTrap(loc) is { Visible: true } || loc == Floor.StairsLoc));

    private bool IsAtDoor(bool isAIDash)
    {
        var loc = Player.Loc;
        var isInRoom = Floor.IsRoomCell(loc);
        var isInPassage = sys.IsPassageCell(loc);
        Loc[] cross = [loc.Forward(Player.Dir), loc.Right(Player.Dir), loc.Left(Player.Dir)];
        if (Array.Exists(cross, cell => (!isAIDash && isInPassage && Floor.IsRoomCell(cell)) || (isInRoom && sys.IsPassageCell(cell))))
        {
            return true;
        }

        var back = loc.Backward(Player.Dir);
        return isAIDash
            && ((isInRoom && sys.IsPassageCell(back)) || (isInPassage && Floor.IsRoomCell(back) && sys.ExistsEnemy(back)));
    }
}
