namespace Benchmarks.Dungeon;

/// <param name="Floor">Where the run ended.</param>
/// <param name="Cause">What ended it; empty for a win.</param>
/// <param name="Turns">How long it took.</param>
/// <param name="Level">The hero's level at the end.</param>
internal sealed record RunEnd(int Floor, string Cause, int Turns, int Level)
{
    public bool IsWon => Cause.Length == 0;
}
