namespace Pelvane.Gloamvale;

/// <summary>Keeps leaderboards and achievements, and shows them.</summary>
public interface IGameServices
{
    bool IsAuthenticated { get; }

    /// <summary>Signs in without asking the player anything. True when that has worked.</summary>
    Task<bool> AuthenticateAsync();

    /// <summary>Signs in, and may ask the player for an account.</summary>
    Task<SignInStatus> ManuallyAuthenticateAsync();

    /// <summary>True when the score has been taken, whether or not it is the best.</summary>
    Task<bool> ReportScoreAsync(string leaderboardId, long score);

    /// <summary>True when the achievement has been noted as complete.</summary>
    Task<bool> ReportAchievementAsync(string achievementId);

    Task ShowLeaderboardsAsync();

    Task ShowAchievementsAsync();
}
