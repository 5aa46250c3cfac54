using System.Diagnostics;
using Quarn;

namespace PvCommon;

/// <summary>Reports and limits the work that may still finish while the program ends.</summary>
internal sealed class ExitDrain
{
    public static readonly TimeSpan Limit = TimeSpan.FromSeconds(10);

    private static readonly TimeSpan ReportInterval = TimeSpan.FromSeconds(1);

    private readonly string _name;
    private readonly long _start = Stopwatch.GetTimestamp();
    private TimeSpan _nextReport = ReportInterval;

    public ExitDrain(string name, int count)
    {
        _name = name;
        Log.Info($"{name} is being destroyed, items left: {count}");
    }

    public bool IsOver(int count)
    {
        var elapsed = Stopwatch.GetElapsedTime(_start);
        if (elapsed > _nextReport)
        {
            _nextReport = elapsed + ReportInterval;
            Log.Info($"{_name} is still finishing, items left: {count}");
        }

        return elapsed > Limit;
    }
}
