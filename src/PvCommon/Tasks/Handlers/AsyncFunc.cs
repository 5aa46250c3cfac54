namespace SystemAsync;

public delegate Task<TResult> AsyncFunc<TResult>(CancellationToken ct);

public delegate Task<TResult> AsyncFunc<in T1, TResult>(T1 arg, CancellationToken ct);
