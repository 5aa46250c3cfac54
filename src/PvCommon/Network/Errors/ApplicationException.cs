namespace GeneratedCommon.Api;

/// <summary>A failure with a message for the player, and a kind that says how to go on.</summary>
public sealed class ApplicationException(ApplicationErrorType type, string? message = null, Exception? innerException = null)
    : Exception(message ?? "", innerException)
{
    public ApplicationException(ApplicationError error, Exception? innerException = null)
        : this(error.Type, error.Message, innerException)
    {
    }

    public ApplicationErrorType Type { get; } = type;

    /// <summary>A new record whose message holds the messages of all causes, and then their stack traces.</summary>
    public ApplicationError Error
    {
        get
        {
            var leaves = ApplicationExceptionInfo.Decompose(this).ToArray();
            var messages = string.Concat(leaves.Select(static leaf => leaf.Message));
            var stackTraces = string.Concat(leaves.Select(static leaf => leaf.StackTrace));
            return new ApplicationError(Type, messages + Environment.NewLine + stackTraces);
        }
    }

    public override string ToString() => $"{Message}\n{Type}, {StackTrace}";
}
