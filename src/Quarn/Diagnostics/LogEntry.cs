/*
 * Carries one message from Log to its listeners, with the exception if there was one.
 */
namespace Quarn;

public sealed record LogEntry(LogLevel Level, string Text, Exception? Exception)
{
    public override string ToString() => Exception is null ? $"{Level}: {Text}" : $"{Level}: {Text}{Environment.NewLine}{Exception}";
}
