using Pelvane.Gloamvale;
using Pelvane.Gloamvale.ResourceModel;
using PvCommon.Audio;
using Quarn;

namespace InGame;

/// <content>What the player asks for, polled once per frame while the run waits for it.</content>
public sealed partial class MainSystem
{
    private bool _isPlayerStepping;

    // An enemy has come near; the step button has to be pressed anew.
    private bool _isStopPlayerStepping;
    private AudioSequencer? _playerSteppingSound;

    private bool IsDirectionHeld => KeyPad.PrevInputType == KeyPadInputType.Move;

    public void StopPlayerSteppingSound()
    {
        _playerSteppingSound?.Stop();
        _playerSteppingSound = null;
    }

    private void StopStepping()
    {
        if (_isPlayerStepping)
        {
            _isStopPlayerStepping = true;
            StopPlayerSteppingSound();
        }
    }

    private void CheckInput()
    {
        if (_gameState == GameState.ChangeInDirection)
        {
            ChangeInDirection();
            return;
        }

        if (_isPlayerStepping)
        {
            if (KeyPad.Step.Pressed)
            {
                if (!_isStopPlayerStepping)
                {
                    ExecutePlayerStepping();
                }

                return;
            }

            _isPlayerStepping = false;
            Player.PlayWalk();
            StopPlayerSteppingSound();
        }

        if (!KeyPad.Exists() || TryAIDashNavigate())
        {
            return;
        }

        if (KeyPad.IsMove(out var dir))
        {
            MoveOrDash(dir);
        }
        else if (KeyPad.IsAttack())
        {
            KeyPad.Attack.CancelNavigation();
            ExecutePlayerAttack();
        }
        else if (KeyPad.IsDirection(out _, out _))
        {
            ChangeGameState(GameState.ChangeInDirection);
        }
        else if (KeyPad.Step.Pressed)
        {
            _isPlayerStepping = true;
            _isStopPlayerStepping = false;
            _playerSteppingSound = this.Play(SoundEffects.PlayerStepping);
            ExecutePlayerStepping();
        }
        else if (KeyPad.Map.Pressed)
        {
            DeselectButton();
            ChangeGameState(GameState.DisplayMinimap);
            this.Play(SoundEffects.SystemOpenDialog);
        }
        else
        {
            DeselectButton();
        }
    }

    private void ChangeInDirection()
    {
        if (!KeyPad.IsDirection(out var dir, out var isDirectionWait))
        {
            Player.HideDirection();
            ChangeGameState(GameState.WaitInput);
        }
        else if (!isDirectionWait && dir != Player.Dir)
        {
            Player.ShowDirection(dir, _floor);
            Player.PlayWalk(dir);
        }
    }

    private void MoveOrDash(Dir dir)
    {
        var isAIDash = false;
        var isStopDashAfterMove = false;
        if (KeyPad.IsDashMode)
        {
            if (IsDirectionHeld && IsPassageCell(Player.Loc))
            {
                dir = GetAutoDashDirForPassage(dir);
            }
            else if (KeyPad.IsAIDashMode && !IsDirectionHeld)
            {
                dir = GetAIDashDir(dir, out isAIDash, out isStopDashAfterMove);
            }
        }

        ExecutePlayerMove(dir, isAIDash, isStopDashAfterMove);
    }

    /// <summary>The attack key must not press a button that was clicked earlier. A window or scene above the run keeps its selection.</summary>
    private void DeselectButton()
    {
        var events = Object.World.Events;
        if (events.Selected is { } selected && (selected.GetComponentInParent<KeyPad>() is not null || !KeyPad.IsCovered))
        {
            events.Selected = null;
        }
    }
}
