namespace InGame;

/// <summary>Something that is due at some turn's end.</summary>
/// <param name="action">Gets the floor's turn count and tells whether the job is done.</param>
public sealed class Job(Func<int, bool> action)
{
    public bool Finished { get; set; }

    public void Update(int turn) => Finished = action(turn);
}
