namespace SystemAsync;

public delegate Task AsyncAction(CancellationToken ct);

public delegate Task AsyncAction<in T1>(T1 arg, CancellationToken ct);
