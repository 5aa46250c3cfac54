namespace InGame;

/// <summary>The last warnings and errors of a run.</summary>
public sealed partial class Logger;
