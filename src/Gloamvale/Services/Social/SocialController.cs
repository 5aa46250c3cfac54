using GeneratedCommon.Tasks;
using PvCommon;

namespace Pelvane.Gloamvale;

/// <summary>Signs the player in to the game services, and reports finished runs to their leaderboards and achievements.</summary>
public sealed class SocialController(OptionModel options, IGameServices services, IPageDialogGroupGetter dialogs)
{
    /// <summary>How long an attempt to sign in waits for the services.</summary>
    private const int PatienceFrames = 1800;

    private TaskCompletionSource? _tcs;

    /// <summary>Whether the player wants to be signed in.</summary>
    public bool IsSignIn => options.IsSignin;

    public bool IsAuthenticated => services.IsAuthenticated;

    /// <summary>Signs in without a question; unless forced, only a player who wants that.</summary>
    public Task<bool> SignIn(bool isForce) => SignInAsync(AuthAsync, isForce);

    /// <summary>As <see cref="SignIn"/>, but the services may ask for an account.</summary>
    public Task<bool> ManuallySignIn(bool isForce) => SignInAsync(ManuallyAuthAsync, isForce);

    /// <summary>Stops the reports. The services' own sign-in stays.</summary>
    public Task SignOutAsync()
    {
        Remember(isSignIn: false);
        return Task.CompletedTask;
    }

    /// <summary>Ends when the screen has been closed.</summary>
    public Task ShowLeaderboardUI() => ShowAsync(services.ShowLeaderboardsAsync);

    /// <inheritdoc cref="ShowLeaderboardUI"/>
    public Task ShowAchievementsUI() => ShowAsync(services.ShowAchievementsAsync);

    public void ReportDungeonResult(IEnumerable<AdventureResult> results)
    {
        foreach (var result in results)
        {
            ReportDungeonResult(result);
        }
    }

    /// <summary>Starts the reports and doesn't wait for them. It never throws.</summary>
    public void ReportDungeonResult(AdventureResult result)
    {
        if (result.DungeonMaster is not { } dungeon)
        {
            return;
        }

        var isCleared = result.ResultType == DungeonResultType.GameClear;
        if (!result.IsBoosted && (dungeon.IsTimeAttack ? isCleared : result.ResultType.IsNormalResult()))
        {
            ReportScoreAsync(dungeon.LeaderboardIds.CurrentPlatformId(), dungeon.IsTimeAttack ? result.ElapsedSeconds : result.Score).FireAndForget();
        }

        if (isCleared)
        {
            ReportProgressAsync(dungeon.AchievementIds.CurrentPlatformId()).FireAndForget();
        }
    }

    public Task ReportScoreAsync(string? leaderboardID, long score)
    {
        ConditionalDebug.Log($"ReportScoreAsync {leaderboardID} score={score}");
        return ReportAsync(leaderboardID, id => services.ReportScoreAsync(id, score));
    }

    public Task ReportProgressAsync(string? achievementID)
    {
        ConditionalDebug.Log($"ReportProgressAsync {achievementID}");
        return ReportAsync(achievementID, services.ReportAchievementAsync);
    }

    /// <summary>One attempt without a question. After a refusal it still waits, since the services may sign in by themselves.</summary>
    public Task AuthAsync(bool showError)
    {
        ConditionalDebug.Log($"AuthAsync {IsAuthenticated}");
        return AttemptAsync(async attempt =>
        {
            if (await services.AuthenticateAsync())
            {
                ConditionalDebug.Log("Authenticated, checking achievements");
                attempt.TrySetResult();
            }
            else
            {
                TellFailure("refused", showError);
            }
        });
    }

    /// <summary>One attempt in which the services may ask for an account.</summary>
    public Task ManuallyAuthAsync(bool showError) => AttemptAsync(async attempt =>
    {
        switch (await services.ManuallyAuthenticateAsync())
        {
            case SignInStatus.Success:
                attempt.TrySetResult();
                break;
            case var status and (SignInStatus.InternalError or SignInStatus.Canceled):
                attempt.TrySetCanceled();
                TellFailure($"{status}", showError);
                break;
        }
    });

    /// <summary>Ends with the attempt, with the next one's start, or when the patience is over; it never fails.</summary>
    private async Task AttemptAsync(Func<TaskCompletionSource, Task> authenticate)
    {
        if (IsAuthenticated)
        {
            return;
        }

        _tcs?.TrySetCanceled();
        var attempt = _tcs = new TaskCompletionSource();
        authenticate(attempt).FireAndForget();
        await Task.WhenAny(attempt.Task, TaskHelper.DelayFrame(PatienceFrames));
    }

    private async Task<bool> SignInAsync(Func<bool, Task> attempt, bool isForce)
    {
        if (!IsSignIn && !isForce)
        {
            return false;
        }

        await attempt(isForce);
        Remember(IsAuthenticated);
        return IsAuthenticated;
    }

    private async Task ShowAsync(Func<Task> show)
    {
        await ManuallyAuthAsync(showError: true);
        await show();

        // The player can sign out on that screen, and the services need a moment to say so.
        await TaskHelper.DelayFrame(2);
        if (!IsAuthenticated)
        {
            Remember(isSignIn: false);
        }
    }

    private async Task ReportAsync(string? id, Func<string, Task<bool>> report)
    {
        if (!IsSignIn || string.IsNullOrEmpty(id))
        {
            return;
        }

        await AuthAsync(showError: true);
        if (!await report(id))
        {
            Log.Warning($"The game services didn't take the report for '{id}'.");
        }
    }

    private void TellFailure(string reason, bool isShown)
    {
        ConditionalDebug.Log($"Failed to authenticate:{reason}");
        if (isShown)
        {
            dialogs.GetCurrentPageDialogGroup()?.ShowAsync(TermDefinition.SocialController.FailedAuthenticate).FireAndForget();
        }
    }

    private void Remember(bool isSignIn)
    {
        if (options.IsSignin != isSignIn)
        {
            options.IsSignin = isSignIn;
            options.SaveClientConfig();
        }
    }
}
