namespace InGame;

/// <summary>A help that waits for a state of the run, to which the run goes on after it.</summary>
public readonly record struct HelpRequest(int HelpId, GameState NextGameState);
