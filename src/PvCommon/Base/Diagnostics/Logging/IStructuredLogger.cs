namespace GeneratedCommon.Logging;

/// <summary>Logs records rather than texts.</summary>
public interface IStructuredLogger
{
    void Log<T>(T entry);

    void Log<T>(IEnumerable<T> entries);
}
