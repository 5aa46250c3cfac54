namespace Pelvane.Gloamvale;

/// <summary>Decides whether the player gets what other games give for watching advertisements. Here is nothing to watch.</summary>
public sealed partial class AdManager
{
    /// <summary>True when the caller hands the reward out.</summary>
    /// <param name="adType">What the reward is for.</param>
    /// <param name="soldOutMessage">Excuses that there is no advertisement; only a program that has some shows it.</param>
    /// <param name="ct">Ends the advertisement.</param>
    public Task<bool> ShowMovieRewardAsync(AdType adType, string soldOutMessage, CancellationToken ct) => Task.FromResult(true);
}
