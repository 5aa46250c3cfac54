using PvCommon;

namespace InGame;

/// <summary>The banner that covers the change from one floor to the next.</summary>
/// <param name="parent">The page's interface.</param>
/// <param name="sceneTransitionMask">Covers the page until the banner does.</param>
/// <param name="bestLapRecords">The seconds in which the player's best run had finished each floor.</param>
/// <param name="isDay">Whether the vale has its morning back.</param>
public sealed class FloorTransition(QuarnObject parent, Image sceneTransitionMask, int[]? bestLapRecords, bool isDay) : IDisposable
{
    private readonly FloorTransitionView _view = FloorTransitionView.Create(parent, isDay);

    /// <param name="floorName">What is entered; without a name no text fades in.</param>
    /// <param name="floorNumber">Counted from 1; scenes without a dungeon have numbers below 0.</param>
    /// <param name="floorCount">All floors of the dungeon.</param>
    /// <param name="elapsedTime">How long the run has taken, if that counts.</param>
    /// <param name="isRecording">Whether it is the player who plays, not a replay.</param>
    public Task FadeInAsync(string floorName, int floorNumber, int floorCount, TimeSpan? elapsedTime, bool isRecording)
    {
        _view.Object.ActiveSelf = true;
        var floorsDone = floorNumber - 1;
        var best = isRecording && floorsDone > 0 && bestLapRecords is { Length: > 0 }
            ? bestLapRecords[Math.Min(floorsDone, bestLapRecords.Length) - 1]
            : (int?)null;
        var time = isRecording && floorsDone > 0 ? elapsedTime : null;
        return TaskHelper.StartCoroutine(_view.FadeIn(floorName, floorNumber, floorCount, time, best, sceneTransitionMask));
    }

    public Task FadeOutAsync() => TaskHelper.StartCoroutine(_view.FadeOut());

    public void Dispose() => _view.Object.Destroy();
}
