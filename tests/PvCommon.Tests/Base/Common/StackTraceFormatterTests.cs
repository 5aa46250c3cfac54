using PvCommon.Common;

namespace PvCommon.Tests.Base.Common;

public class StackTraceFormatterTests
{
    [Fact]
    public void TracesAreShortenedFrameByFrame()
    {
        const string Trace = """
               at Game.Map.Build() in C:\src\Map.cs:line 12
               at System.Threading.Tasks.Task.Wait()
               at System.Threading.Tasks.Task.Wait()
               at System.Linq.Enumerable.First()
            --- End of stack trace from previous location ---
               at Game.Map.Clear() in C:\src\Floor.cs:line 3
               at Game.Map.Clear() in C:\src\Floor.cs:line twelve
               at Game.Loader+<LoadAsync>x5.Step ()
               at Game.View.<>c.<Init>x3 () in /src/View.cs:line 70000
               at System.Action.Invoke()
            """;

        AssertLines(
            StackTraceFormatter.Demystify(Trace),
            @"at Game.Map.Build() in C:\src\Map.cs :12",
            " - th2, lq -",
            @"at -9-Clear() in -7-Floor.cs :3",
            "at -16- in -15-",
            "at -5-Loader+LoadAsync.Step ()",
            "at -5-View.Init() in /src/View.cs :70000");
    }

    [Fact]
    public void JapaneseTracesHaveTheirOwnMarkers() =>
        AssertLines(
            StackTraceFormatter.Demystify("   場所 Game.A.B() 場所 C:\\src\\A.cs:行 12\r\n"),
            @"at Game.A.B() in C:\src\A.cs :12");

    [Fact]
    public void AnErrorWithoutATraceGivesNoText() => Assert.Equal("", StackTraceFormatter.Demystify(new TimeoutException()));

    [Fact]
    public void InnerErrorsFollowTheOuterOne()
    {
        var error = new TimeoutException("outer", new ArgumentException("inner"));
        AssertLines(error.ToStringRecursive(), error.ToString().Split(Environment.NewLine).Append("System.ArgumentException: inner"));
        Assert.Equal("", ((Exception?)null).ToStringRecursive());
    }

    private static void AssertLines(string text, params IEnumerable<string> expected) =>
        Assert.Equal(string.Concat(expected.Select(x => x + Environment.NewLine)), text);
}
