namespace SystemAsync;

public static class TaskExtensions
{
    /// <summary>True for a cancelled task and for one whose fault holds a cancellation at any depth.</summary>
    public static bool IsCanceledRecursively(this Task task) =>
        task.IsCanceled || (task.Exception is { } exception && exception.IsCanceledRecursively());

    public static bool IsCanceledRecursively(this AggregateException exception) =>
        exception.InnerExceptions.Any(IsCanceledRecursively);

    public static bool IsCanceledRecursively(this Exception? exception) => exception switch
    {
        OperationCanceledException => true,
        AggregateException aggregate => aggregate.IsCanceledRecursively(),
        _ => false,
    };
}
