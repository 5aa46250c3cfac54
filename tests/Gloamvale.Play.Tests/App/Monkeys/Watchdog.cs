using Quarn;

namespace Gloamvale.Play.Tests.App.Monkeys;

/// <summary>Barks after a minute in which the screen has shown nothing new, whatever was pressed.</summary>
internal sealed class Watchdog
{
    private const int Minute = 60 * Time.StepsPerSecond;

    /// <summary>A toast that comes and goes over a frozen page is an answer only once.</summary>
    private readonly HashSet<string> _seen = [];

    private (object? Page, object? Window) _place;
    private long _lastAnswer;

    /// <summary>Whether it has waited for so long that a restart would only hide a standstill.</summary>
    public bool IsWary { get; private set; }

    /// <summary>Digits don't count as an answer, since clocks run by themselves; a run's turns do.</summary>
    public void Look(GameHost host, long frame)
    {
        var place = ((object?)host.Scene.GroupNavigator.CurrentPage, (object?)host.Scene.DialogManager.CurrentDialog);
        if (place != _place)
        {
            _place = place;
            _seen.Clear();
        }

        var turn = host.Run is { GameState: not InGame.GameState.None } run ? $"{run.FloorNumber}/{run.FloorTurnCount}" : "";
        if (_seen.Add(turn + string.Concat(string.Concat(host.Player.Texts).Where(static sign => !char.IsDigit(sign)))))
        {
            _lastAnswer = frame;
        }

        IsWary = frame - _lastAnswer > Minute / 6;
        if (frame - _lastAnswer > Minute)
        {
            throw new MonkeyException("Nothing has answered for a minute.");
        }
    }
}
