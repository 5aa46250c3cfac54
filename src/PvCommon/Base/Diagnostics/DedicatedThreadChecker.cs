using System.Runtime.CompilerServices;
using Microsoft.Extensions.Logging;
using LogManager = GeneratedCommon.Logging.LogManager;

namespace GeneratedCommon.Diagnostics;

/// <summary>Warns about calls from another thread than the given one. Without any logger, it warns in the engine's log.</summary>
public readonly struct DedicatedThreadChecker(string tag, ILogger? logger, int threadId)
{
    private readonly ILogger _logger = logger ?? LogManager.Logger ?? new PvCommon.Diagnostics.QuarnDebugLogger();

    public void Check([CallerMemberName] string caller = "")
    {
        if (Environment.CurrentManagedThreadId != threadId)
        {
            _logger.LogWarning(
                "{Caller} should be called from the dedicated thread {Expected}, but was called from thread {Actual} ({Tag}).",
                caller,
                threadId,
                Environment.CurrentManagedThreadId,
                tag);
        }
    }

    public DedicatedThreadChecker Tag(string tag) => new(tag, _logger, threadId);
}
