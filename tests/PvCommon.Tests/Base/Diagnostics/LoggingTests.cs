/*
 * Checks file logging and two diagnostic counters through what they leave behind: files in a
 * folder, counts per type, and counts per stack trace. A new temporary folder is made for each
 * test instance, and Dispose deletes it afterwards. The counters are static, so the tests look for
 * their own type or their own entry. The collection test has a helper create the counted objects,
 * because they can only be collected once no stack frame refers to them.
 */
using System.Runtime.CompilerServices;
using GeneratedCommon.Diagnostics;
using GeneratedCommon.Logging;

namespace PvCommon.Tests.Base.Diagnostics;

public sealed class LoggingTests : IDisposable
{
    private readonly DirectoryInfo _folder = Directory.CreateTempSubdirectory();

    public void Dispose() => _folder.Delete(recursive: true);

    [Fact]
    public void LogFilesAreContinuedAndStayInTheirFolder()
    {
        var path = Path.Combine(_folder.FullName, "game");
        // New loggers open the same path on each turn, so earlier lines survive only if files are
        // appended to. The usings close both loggers before the next turn.
        foreach (var message in new[] { "net a long line", "net down", "/../../x escaped", "alone" })
        {
            using var all = new FileLogger(path);
            using var filtered = new FilteredFileLogger(path);
            new Logger(all, filtered).Worn(message);
        }

        // The first word of a message picks the filtered file and is cut from the text. "alone"
        // has no second word and goes to the general warning file. In "/../../x" the slashes
        // become underscores, which keeps the file in the folder.
        Assert.Equal(
            [
                "game.Warning._.._.._x.log: escaped",
                "game.Warning.log: alone",
                "game.Warning.net.log: a long line|down",
                "game.log: Warning net a long line|Warning net down|Warning /../../x escaped|Warning alone",
            ],
            _folder.GetFiles().Select(x => $"{x.Name}: {string.Join('|', File.ReadAllLines(x.FullName))}").Order(StringComparer.Ordinal));
    }

    [Fact]
    public void AnObjectIsCountedUntilItIsCollected()
    {
        CountTwo();
        GC.Collect();
        // Collecting only queues the finalizers; the count is right after they have run.
        GC.WaitForPendingFinalizers();
        Assert.DoesNotContain(ObjectCounter.GetObjects(), x => x.Type == typeof(LoggingTests));
    }

    [Fact]
    public void UndisposedThingsAreListedByWhereTheyWereMade()
    {
        var disposals = 0;
        var traced = new IDisposable[2];
        // Both objects come from one call site, so their stack traces are equal and make one entry
        // with count 2.
        for (var i = 0; i < traced.Length; i++)
        {
            traced[i] = TracedDisposable.Create(() => disposals++);
        }

        var (hash, count) = Assert.Single(ObjectStackTraceCounter.GetObjects());
        Array.ForEach(traced, x => x.Dispose());

        Assert.Equal((2, 2), (count, disposals));
        Assert.Empty(ObjectStackTraceCounter.GetObjects());
        // The trace can still be looked up by its hash after the entry has gone.
        Assert.Contains(nameof(UndisposedThingsAreListedByWhereTheyWereMade), ObjectStackTraceCounter.GetStackTrace(hash));
    }

    /// <summary>
    /// Inlining could keep the array reachable in the caller and spoil the collection.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private static void CountTwo()
    {
        ObjectCounter[] counters = [new(), new(typeof(LoggingTests))];
        Assert.Contains((typeof(LoggingTests), 2), ObjectCounter.GetObjects());
        // Without this the counters might be collected before the assertion reads the count.
        GC.KeepAlive(counters);
    }
}
