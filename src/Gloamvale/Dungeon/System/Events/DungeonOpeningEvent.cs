namespace InGame;

/// <summary>How the hero wakes up on the very first floor.</summary>
public sealed class DungeonOpeningEvent(Player player, CancellationToken ct)
{
    public Player Player { get; } = player;

    public CancellationToken NavigationToken { get; } = ct;

    public Task RunEventAsync(MainSystem sys) => throw new NotImplementedException();
}
