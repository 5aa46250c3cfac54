/*
 * Turns a stack trace into a shorter text, line by line. StackTraceLine splits the trace; a frame
 * whose method starts with a listed prefix only leaves its mark in a pending list, which is
 * written before the next line that is shown. Other frames pass through DemystifyMethod, and
 * Abbreviate then shortens method and file against the last frame written. A shortened line can
 * therefore be read only together with the ones above it.
 */
using System.Text;

namespace PvCommon.Common;

/// <summary>
/// Shortens stack traces for error reports: platform frames become two-letter marks, compiler-made names are cleaned,
/// and a start shared with the frame before is replaced by its length.
/// </summary>
public static class StackTraceFormatter
{
    private static readonly (string Prefix, string ShortName)[] SpecialNamespaces =
    [
        ("System.Linq", "lq"),
        ("System.Reactive", "rx"),
        ("System.Runtime", "rt"),
        ("System.Threading", "th"),
        ("System.Action", "ac"),
        ("System.Func", "fn"),
    ];

    public static string Demystify(Exception ex) => Demystify(ex.StackTrace);

    public static string Demystify(string? stackTrace)
    {
        var text = new StringBuilder();
        Demystify(stackTrace, text);
        return text.ToString();
    }

    public static void Demystify(string? stackTrace, StringBuilder sb)
    {
        var hidden = new List<string>();
        string? previousMethod = null;
        string? previousFile = null;

        foreach (var line in StackTraceLine.ParseAll(stackTrace ?? ""))
        {
            var special = SpecialNamespaces.FirstOrDefault(
                static (x, method) => method.StartsWith(x.Prefix, StringComparison.Ordinal), line.Method);
            // Without a match the tuple is a default one, whose name is null. Lines without a
            // method get past this too, as an empty text starts with none of the prefixes.
            if (special.ShortName != null)
            {
                hidden.Add(special.ShortName);
                continue;
            }

            if (hidden.Count > 0)
            {
                // AppendJoin runs the lazy CountRuns to its end, so the list may be cleared only
                // after it.
                sb.Append(" - ").AppendJoin(", ", CountRuns(hidden)).AppendLine(" -");
                hidden.Clear();
            }

            if (!line.IsStackFrame)
            {
                sb.AppendLine(line.Line);
                continue;
            }

            var method = DemystifyMethod(line.Method);
            sb.Append("at ").Append(Abbreviate(previousMethod, method, "."));
            if (line.File.Length > 0)
            {
                sb.Append(" in ").Append(Abbreviate(previousFile, line.File, @"\/"));
            }

            if (line.LineNumber is { } number)
            {
                sb.Append(" :").Append(number);
            }

            // The full texts are remembered, not the shortened ones, because Abbreviate counts
            // from their start. A frame without a file leaves an empty text, so the next path is
            // written out whole.
            sb.AppendLine();
            (previousMethod, previousFile) = (method, line.File);
        }
    }

    /// <summary>Writes neighbours of the same name once, with their number.</summary>
    private static IEnumerable<string> CountRuns(List<string> names)
    {
        for (int start = 0, end; start < names.Count; start = end)
        {
            end = start + 1;
            while (end < names.Count && names[end] == names[start])
            {
                end++;
            }

            // Only neighbours are joined: lq, lq, rx, lq gives lq2, rx, lq.
            yield return end - start == 1 ? names[start] : $"{names[start]}{end - start}";
        }
    }

    /// <summary>Keeps what stands in angle brackets and drops what the compiler put behind them.</summary>
    private static string DemystifyMethod(string method)
    {
        // A.B.<Run>d__5.MoveNext() becomes A.B.Run.MoveNext(), and A.<>c.<Run>b__0() becomes
        // A.Run().
        var text = new StringBuilder(method.Length);
        var isInBrackets = false;
        var isSkipping = false;
        var isNamed = false;

        foreach (var character in method)
        {
            if (isSkipping)
            {
                if (character is not ('.' or '('))
                {
                    continue;
                }

                // Empty brackets have added no name, so their delimiter goes too; otherwise two
                // dots would meet.
                if (isNamed)
                {
                    text.Append(character);
                }

                isSkipping = isNamed = false;
            }
            else if (isInBrackets)
            {
                if (character == '>')
                {
                    (isInBrackets, isSkipping) = (false, true);
                    continue;
                }

                text.Append(character);
                isNamed = true;
            }
            else if (character == '<')
            {
                isInBrackets = true;
            }
            else
            {
                text.Append(character);
            }
        }

        return text.ToString();
    }

    private static string Abbreviate(string? previous, string text, string delimiters)
    {
        if (previous == null)
        {
            return text;
        }

        var shared = text.AsSpan().CommonPrefixLength(previous);
        // A partly shared start is cut back to just behind its last delimiter, so that no name is
        // split. After A.B.Run(), A.B.Rest() shares 5 characters, is cut to 4 and gives -4-Rest().
        // An equal text keeps its whole length and gives -9-.
        if (shared < text.Length || shared < previous.Length)
        {
            shared = text.AsSpan(0, shared).LastIndexOfAny(delimiters) + 1;
        }

        return shared == 0 ? text : $"-{shared}-{text[shared..]}";
    }
}
