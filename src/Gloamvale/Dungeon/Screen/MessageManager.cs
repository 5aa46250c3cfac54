namespace InGame;

/// <summary>The log of what happens in a run.</summary>
public sealed partial class MessageManager;
