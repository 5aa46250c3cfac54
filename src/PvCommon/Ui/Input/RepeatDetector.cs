using System.Numerics;
using System.Reactive.Subjects;

namespace PvCommon.Input;

/// <summary>Notices when the player presses the same places in the same order again and again.</summary>
public sealed partial class RepeatDetector
{
    /// <summary>Two presses that are closer together than this count as the same place.</summary>
    private const float SquaredTolerance = 1e-10f;

    private readonly List<Vector2> _history = [];
    private readonly Subject<Vector2[]> _repeatDetected = new();
    private int? _actionCount;
    private int? _repeatCountThreshold;
    private int _historyMax = 30;

    /// <summary>What is recorded.</summary>
    public DetectionMode Mode { get; set; } = DetectionMode.Press;

    /// <summary>The oldest place first.</summary>
    public IReadOnlyList<Vector2> History => _history;

    /// <summary>The places that were repeated.</summary>
    public IObservable<Vector2[]> RepeatDetected => _repeatDetected;

    /// <summary>
    /// Reports when the last <paramref name="actionCount"/> places were pressed in the same order at least
    /// <paramref name="repeatCountThreshold"/> times before. Without both numbers, nothing is reported.
    /// </summary>
    public void SetRepeatDetectionSetting(int? actionCount, int? repeatCountThreshold)
    {
        _actionCount = actionCount;
        _repeatCountThreshold = repeatCountThreshold;
    }

    public void SetHistoryMax(int historyMax) => _historyMax = historyMax;

    public void Clear() => _history.Clear();

    internal void Add(Vector2 position, DetectionMode mode)
    {
        if ((mode & Mode) == 0)
        {
            return;
        }

        _history.Add(position);
        if (FindRepeated() is { } pattern)
        {
            _repeatDetected.OnNext(pattern);
        }

        if (_history.Count > _historyMax)
        {
            _history.Clear();
        }
    }

    private Vector2[]? FindRepeated()
    {
        if (_actionCount is not >= 2 || _repeatCountThreshold is not >= 1 || _history.Count < _actionCount)
        {
            return null;
        }

        var length = _actionCount.Value;
        var last = _history[^length..];
        if (last.TrueForAll(place => Vector2.DistanceSquared(place, last[0]) < SquaredTolerance))
        {
            return null;
        }

        var repeats = 0;
        for (var i = 0; i < _history.Count - 2 * length; i++)
        {
            if (last.SequenceEqual(_history.Skip(i).Take(length)) && ++repeats == _repeatCountThreshold)
            {
                return [.. last];
            }
        }

        return null;
    }
}
