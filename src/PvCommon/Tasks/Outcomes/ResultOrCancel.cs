namespace SystemAsync;

/// <summary>Whether a task ran to completion or was cancelled; the default value means cancelled.</summary>
public readonly struct ResultOrCancel
{
    private readonly bool _ranToCompletion;

    private ResultOrCancel(bool ranToCompletion) => _ranToCompletion = ranToCompletion;

    public static ResultOrCancel Canceled => default;

    public bool IsCanceled => !_ranToCompletion;

    public static ResultOrCancel GetResult() => new(ranToCompletion: true);

    public static ResultOrCancel<TResult> GetResult<TResult>(TResult result) => new(result);

    internal static ResultOrCancel FromTask(Task t)
    {
        if (t.IsCanceledRecursively())
        {
            return Canceled;
        }

        t.GetAwaiter().GetResult();
        return GetResult();
    }
}

/// <summary>A task's result, or that it was cancelled; the default value means cancelled.</summary>
public readonly struct ResultOrCancel<TResult>
{
    private readonly bool _ranToCompletion;

    internal ResultOrCancel(TResult result)
    {
        _ranToCompletion = true;
        Result = result;
    }

    public static ResultOrCancel<TResult> Canceled => default;

    public bool IsCanceled => !_ranToCompletion;

    public TResult? Result { get; }
}
