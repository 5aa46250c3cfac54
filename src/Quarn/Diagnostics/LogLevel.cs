/*
 * Ranks log entries by how serious they are, from Info upwards.
 */
namespace Quarn;

public enum LogLevel
{
    Info,
    Warning,
    Error,
}
