using Microsoft.Extensions.Logging;
using PvCommon.Diagnostics;
using Quarn;

namespace PvCommon.Tests.Base.Diagnostics;

public class DiagnosticsTests
{
    [Theory]
    [InlineData("5 6 1", "5 6")]
    [InlineData("5 6 7 6", "6x2 7")]
    public void AFullCountTableDropsItsSmallestKey(string numbers, string expected)
    {
        var table = new CountTable<string, int>(int.Parse, trimThreshold: 2);
        var added = 0;
        using var subscription = table.KeyAdded.Subscribe(() => added++);

        foreach (var number in numbers.Split(' '))
        {
            table.Add(number);
        }

        Assert.Equal(expected, string.Join(" ", table.Select(x => x.Value == 1 ? $"{x.Key}" : $"{x.Key}x{x.Value}")));
        Assert.Equal(3, added);
    }

    [Fact]
    public void ValuesAreJoined()
    {
        Assert.Equal("a,b,c", new SeparatedValue(',') { "a", "b", "c" }.ToString());
        Assert.Equal("", new SeparatedValue(',').ToString());
    }

    [Fact]
    public void ALogFileHoldsTheLinesOfOneRun()
    {
        var folder = Directory.CreateTempSubdirectory();
        try
        {
            var path = Path.GetRelativePath(AppContext.BaseDirectory, folder.FullName);
            var file = Path.Combine(folder.FullName, "DiagnosticsTests.txt");
            File.WriteAllText(file, "from yesterday");
            var logger = new FileLogger(typeof(DiagnosticsTests), path);
            logger.Write("first");
            logger.Write("{0} of {1}", 2, 3);

            var bytes = File.ReadAllBytes(file);
            Assert.Equal(
                $"\uFEFFfirst{Environment.NewLine}2 of 3{Environment.NewLine}", System.Text.Encoding.UTF8.GetString(bytes));
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }

    [Fact]
    public void TheSceneIsListedAsATree()
    {
        _ = new FrameLoop();
        var root = new QuarnObject("Root");
        var child = new QuarnObject("Child", parent: root);
        _ = new QuarnObject("Grandchild", parent: child) { ActiveSelf = false };
        _ = new QuarnObject("Inactive root") { ActiveSelf = false };

        Assert.Equal(
            ["Root", "  Child", "    Grandchild", ""], HierarchyDumper.Dump().Split(Environment.NewLine));
    }

    [Fact]
    public void LibraryMessagesReachTheEngineLogWithTheirError()
    {
        var entries = new List<LogEntry>();
        Log.Received += entries.Add;
        try
        {
            var logger = QuarnDebugLoggerFactory.Instance.CreateLogger("any");
            var error = new TimeoutException("late");
            logger.LogCritical(error, "It broke");
            logger.LogWarning("Careful");
            logger.LogDebug("Detail");

            Assert.Equal([Quarn.LogLevel.Error, Quarn.LogLevel.Warning, Quarn.LogLevel.Info], entries.Select(x => x.Level));
            Assert.Contains("It broke", entries[0].Text);
            Assert.Same(error, entries[0].Exception);
        }
        finally
        {
            Log.Received -= entries.Add;
        }
    }
}
