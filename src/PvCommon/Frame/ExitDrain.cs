using System.Diagnostics;
using Quarn;

namespace PvCommon;

/// <summary>Reports and limits the work that may still finish while the program ends.</summary>
internal sealed class ExitDrain
{
    private static readonly TimeSpan ReportInterval = TimeSpan.FromSeconds(1);

    private readonly string _name;
    private readonly long _start = Stopwatch.GetTimestamp();
    private TimeSpan _nextReport = ReportInterval;

    public ExitDrain(string name, int count)
    {
        _name = name;
        Log.Info($"{name} is being destroyed, items left: {count}");
    }

    /// <summary>How long the program's end waits for each kind of work.</summary>
    public static TimeSpan Limit { get; set; } = TimeSpan.FromSeconds(10);

    public bool IsOver => Stopwatch.GetElapsedTime(_start) > Limit;

    /// <summary>Writes down about once a second how much is left.</summary>
    public void Report(int count)
    {
        var elapsed = Stopwatch.GetElapsedTime(_start);
        if (elapsed > _nextReport)
        {
            _nextReport = elapsed + ReportInterval;
            Log.Info($"{_name} is still finishing, items left: {count}");
        }
    }
}
