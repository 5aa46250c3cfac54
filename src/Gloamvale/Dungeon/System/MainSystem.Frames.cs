using System.Collections;

namespace InGame;

/// <content>What a run does in each frame.</content>
public sealed partial class MainSystem
{
    /// <summary>Fast mode hurries what characters do, but not their steps, nor a window or story scene that opens within an act.</summary>
    private bool IsHurried => _gameState == GameState.Act && !_actUpdater.IsWalking && !KeyPad.IsCovered;

    private IEnumerator UpdateIterator()
    {
        while (true)
        {
            UpdateInternal();
            Time.Speed = (IsHurried ? Config.GetSpeedRate() : 1) * DebugConfig.SlowMotion / 100;
            yield return null;
        }
    }

    private void UpdateInternal()
    {
        // A window, a scene or another floor has come in between. Under the map, a press counts only if the map's key is let go soon after it.
        if (_pressed is { } press
            && (_gameState == GameState.DisplayMinimap
                ? Time.FrameCount - press.Frame > Time.StepsPerSecond / 4
                : _gameState is not (GameState.Act or GameState.WaitInput) || KeyPad.IsCovered))
        {
            _pressed = null;
        }

        // Whoever knows his bag by heart types on before it opens.
        _isStepFirst &= KeyPad.IsStepComing;
        Object.World.Events.IsWindowComing = KeyPad.IsWindowComing = _pressed is { Frames: int.MaxValue };
        if (_gameState == GameState.NextFloorTransition)
        {
            return;
        }

        MessageView.Step();
        _control.StopSteppingUnderWindow();
        switch (_gameState)
        {
            case GameState.WaitInput when DoWhatWasPressed():
                break;
            case GameState.WaitInput or GameState.ChangeInDirection:
                _control.CheckInput();
                break;
            case GameState.Act:
                _control.DeselectButton();
                UpdateAct();
                break;
            case GameState.TurnEnding_WaitForRunningAct:
                ChangeGameStateAfterRunningAct(GameState.TurnEnding);
                break;
            case GameState.DevilDied_WaitForRunningAct:
                ChangeGameStateAfterRunningAct(GameState.DevilDied);
                break;
            case GameState.BossDied_WaitForRunningAct:
                ChangeGameStateAfterRunningAct(GameState.BossDied);
                break;
            case GameState.DisplayMinimap when !KeyPad.Map.Pressed:
                MinimapView.HideMinimapInfo();
                UIView.ShowElapsedTime(true);
                KeyPad.ShowSideButtons(true);
                ChangeGameState(GameState.WaitInput);
                break;
            case GameState.DisplayMinimap:
                _control.DeselectButton();
                break;
            case GameState.HelpStartPlay:
                ChangeGameState(GameState.HelpPlaying);
                Run(PlayHelp(ChangeGameState, _helpQueue.TakeHelps()));
                break;
        }
    }

    private void ChangeGameStateAfterRunningAct(GameState next)
    {
        if (!_actUpdater.WaitForRunningAct(this))
        {
            ChangeGameState(next);
        }
    }
}
