/*
 * Splits a trace into lines and cuts each at up to three markers in turn: before the method,
 * before the file and before the line number. A line without the first marker is kept as plain
 * text, and parts that are missing further on stay empty or null.
 */
namespace PvCommon.Common;

/// <summary>A frame of a stack trace; a line of another kind has no method.</summary>
internal readonly record struct StackTraceLine(string Line, string Method, string File, int? LineNumber)
{
    public bool IsStackFrame => Method.Length > 0;

    public static IEnumerable<StackTraceLine> ParseAll(string stackTrace)
    {
        // The platform writes its traces in the system's language.
        var (at, @in, line) = stackTrace.Contains("場所") ? (" 場所 ", " 場所 ", ":行 ") : (" at ", " in ", ":line ");
        // A line break of two characters leaves an empty piece, which is removed. Lines starting
        // with --- are dropped as well.
        return stackTrace
            .Split(['\r', '\n'], StringSplitOptions.RemoveEmptyEntries)
            .Where(x => !x.StartsWith("---", StringComparison.Ordinal))
            .Select(x => Parse(x, at, @in, line));
    }

    private static StackTraceLine Parse(string text, string atMarker, string inMarker, string lineMarker)
    {
        if (!TryCut(text, atMarker, out _, out var frame))
        {
            return new(text, "", "", null);
        }

        // The Japanese markers for method and file are the same, so this cut must work on what the
        // first one left.
        if (!TryCut(frame, inMarker, out var method, out var place))
        {
            return new(text, frame, "", null);
        }

        // Without the marker, file is the whole of place; an unreadable number costs only the
        // number.
        return TryCut(place, lineMarker, out var file, out var number) && int.TryParse(number, out var lineNumber)
            ? new(text, method, file, lineNumber)
            : new(text, method, file, null);
    }

    /// <summary>Without the marker, everything stands before it.</summary>
    private static bool TryCut(string text, string marker, out string before, out string after)
    {
        var index = text.IndexOf(marker, StringComparison.Ordinal);
        (before, after) = index < 0 ? (text, "") : (text[..index], text[(index + marker.Length)..]);
        return index >= 0;
    }
}
