namespace SystemAsync;

/// <summary>A task's failure as a value; no exception means that there was none.</summary>
public readonly struct ResultOrException
{
    private ResultOrException(AggregateException? exception) => Exception = exception;

    public AggregateException? Exception { get; }

    public static ResultOrException FromException(AggregateException exception) => new(exception);

    public static ResultOrException GetResult() => default;

    public static ResultOrException<TResult> GetResult<TResult>(TResult result) => new(result, null);

    internal static ResultOrException FromTask(Task t) => new(t.Exception);

    internal static ResultOrException<TResult> FromTask<TResult>(Task<TResult> t) =>
        t.Exception is { } exception
            ? ResultOrException<TResult>.FromException(exception)
            : GetResult(t.GetAwaiter().GetResult());
}

/// <summary>A task's result, or its failure as a value.</summary>
public readonly struct ResultOrException<TResult>
{
    internal ResultOrException(TResult? result, AggregateException? exception)
    {
        Result = result;
        Exception = exception;
    }

    public TResult? Result { get; }

    public AggregateException? Exception { get; }

    public static ResultOrException<TResult> FromException(AggregateException exception) => new(default, exception);
}
