/*
 * Runs the title until one NavigationType is settled, which AwaitGameStart hands to its caller.
 * The start button goes through DecideAsync, which looks in order at the language, a waiting
 * result, an interrupted run and the tutorial. The settings can settle it as well, with Refresh,
 * while deleting a run leaves the player here. All three actions pass through Run, which shares
 * _action and _startTcs to keep them from overlapping.
 */
using GeneratedCommon.Serialization;
using InGame;
using Pelvane.Gloamvale.Game;
using Pelvane.Gloamvale.ResourceModel;
using PvCommon.UI.Controls;
using TaskNavigation.Behaviours;

namespace Pelvane.Gloamvale.Pages.Startup;

/// <summary>The title. Its start button decides where the player goes on.</summary>
public sealed partial class StartupTitlePage : PageViewBase, INonrecyclablePage, IDialogUser, IAudioConsumer
{
    /// <summary>
    /// Holds the page's single answer. TrySetResult leaves an earlier one in place, and Run starts
    /// nothing more once it is set.
    /// </summary>
    private readonly TaskCompletionSource<NavigationType> _startTcs = new();
    private Task _action = Task.CompletedTask;

    public override bool HasFadeIn => false;

    /// <summary>
    /// Valid only once DataContext is set; before that the cast gives null.
    /// </summary>
    private StartupTitlePageModel Model => (StartupTitlePageModel)DataContext!;

    /// <summary>Ends when the player leaves the title.</summary>
    public Task<NavigationType> AwaitGameStart(CancellationToken ct) => _startTcs.Task.WaitAsync(ct);

    protected override void StartInternal()
    {
        base.StartInternal();
        // The wallpaper is off while the title shows and comes back in OnDisableInternal, so the
        // two calls must stay paired.
        this.GetDataBagValue<ScreenSetting>()?.DisplayWallpaper(false);
        this.Play(Musics.BgmTitle);
        var gamePad = this.RequireDataBagValue<GamePadController>();
        gamePad.ButtonDown(GamePad.ButtonType.Start, _startButton, Disposables, GameStart, isShowButtonIcon: false);
        gamePad.BindSmall(GamePad.ButtonType.RB, _optionButton, Disposables, () => ShowSettings(isCloudMenu: false));
        gamePad.BindSmall(GamePad.ButtonType.RT, _backupButton, Disposables, () => ShowSettings(isCloudMenu: true));
        // Gives the pad's selection a place to start from.
        Object.World.Events.FirstSelected = _startButton.Object;
    }

    protected override void OnDisableInternal()
    {
        base.OnDisableInternal();
        this.GetDataBagValue<ScreenSetting>()?.DisplayWallpaper(true);
    }

    private void GameStart() => Run(async () =>
    {
        // Null leaves the answer unset, so the player can press start again.
        if (await DecideAsync() is { } next)
        {
            _startTcs.TrySetResult(next);
        }
    });

    private void ShowSettings(bool isCloudMenu) => Run(async () =>
    {
        // The suspended state is read at each opening, so a run deleted before no longer blocks
        // the backup menu.
        var model = this.Dialogs.CreateTitleSetting(Model.IsDungeonSuspended, isCloudMenu);
        if (await this.GetDialogGroup().ShowAsync<bool>(model))
        {
            _startTcs.TrySetResult(NavigationType.Refresh);
        }
    });

    private void DeleteRun() => Run(async () =>
    {
        if (await this.GetDialogGroup().ShowAsync<bool>(new RunDeletionDialogModel()))
        {
            // The files go first, then the button, and only then comes the message, so nothing
            // offers the run again while the message is open.
            Model.DeleteRun();
            _deleteButton.IsVisible = false;
            await TellAsync(TermDefinition.StartupTitlePage.DeletedSaveDataMessage);
        }
    });

    /// <summary>One action at a time, and none after the page has answered: a second press does nothing.</summary>
    private void Run(Func<Task> action)
    {
        if (_action.IsCompleted && !_startTcs.Task.IsCompleted)
        {
            FireAndForget(_action = action());
        }
    }

    /// <summary>Null when the player stays.</summary>
    private async Task<NavigationType?> DecideAsync()
    {
        var localization = this.RequireDataBagValue<LocalizationManager>();
        // Asks for a language only if none was ever selected. Refresh is just kept in next,
        // because a waiting run or an uncleared tutorial below goes before showing the title anew.
        var next = !localization.IsLanguageSelected && await this.SelectLanguageAsync(NavigationToken) ? NavigationType.Refresh : NavigationType.Forward;
        // Still without a language after the question, the player stays on the title.
        if (!localization.IsLanguageSelected)
        {
            return null;
        }

        if (Model.DungeonResultManager.Exists())
        {
            // A result goes before an interrupted run. The interruption is deleted so that only
            // the result is left to go on with.
            Model.InterruptionManager.Delete();
            return NavigationType.Dungeon;
        }

        if (Model.InterruptionManager.Exists())
        {
            // A run that can't be used is discarded and the method carries on below as if there
            // had been none; a usable one returns here, either to the dungeon or, on a refusal, to
            // the title with the run kept.
            if (Validate() != ValidateResultType.Success)
            {
                await DiscardRunAsync();
            }
            else
            {
                var goesOn = await this.GetDialogGroup().ShowAsync(TermDefinition.StartupTitlePage.ConfirmContinueMessage, CommonDialogMode.OkCancel);
                return goesOn ? NavigationType.Dungeon : null;
            }
        }

        // With the tutorial cleared, a language chosen just now gives Refresh and otherwise
        // Forward. Without it, the opening comes first and, once read, the tutorial.
        return Model.DungeonModel.IsTutorialCleared ? next : Model.DungeonModel.IsOpeningRead ? NavigationType.Tutorial : NavigationType.Opening;
    }

    /// <summary>
    /// Turns a damaged save, or one from a newer version, into an Error result, so that DecideAsync
    /// discards it like other unusable runs. Other exceptions pass through.
    /// </summary>
    private ValidateResultType Validate()
    {
        try
        {
            return Model.InterruptionManager.Validate();
        }
        catch (Exception exception) when (exception is DamagedSaveException or NewerDataException)
        {
            Log.Exception(exception);
            return ValidateResultType.Error;
        }
    }

    private Task DiscardRunAsync()
    {
        // Abandon both gives up the run and tells which of the two messages fits.
        var isRescued = Model.InterruptionManager.Abandon(Model.DungeonModel);
        _deleteButton.IsVisible = false;
        return TellAsync(isRescued
            ? TermDefinition.StartupTitlePage.VersionOfDungeonInterruptionDataIsDifferent
            : TermDefinition.StartupTitlePage.SaveDataWasDiscarded);
    }

    private Task<bool> TellAsync(string message) => this.GetDialogGroup().ShowAsync(message);
}
