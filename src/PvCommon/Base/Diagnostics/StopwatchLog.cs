using System.Diagnostics;
using System.Text;

namespace GeneratedCommon.Diagnostics;

/// <summary>Writes down lap times, a line for each.</summary>
public sealed class StopwatchLog
{
    private readonly Stopwatch _stopwatch = Stopwatch.StartNew();
    private readonly StringBuilder _text = new();
    private int _count;

    public string Result => _text.ToString();

    public void Log(string? key = null)
    {
        _text.AppendLine($"({++_count}{(key is null ? "" : "/")}{key}) {_stopwatch.Elapsed} / {DateTime.Now}");
        _stopwatch.Restart();
    }
}
