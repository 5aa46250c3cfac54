namespace SystemAsync;

public delegate Task AsyncHandler<in TEventArgs>(object? sender, TEventArgs args);
