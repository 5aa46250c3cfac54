using PvCommon;
using PvCommon.UI.Controls;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>What the player can do in the village: chains of windows, some of which end with leaving it.</summary>
public abstract partial class HomeViewBase : CommonView, IDialogUser, IAudioConsumer, IDramaConsumer
{
    // Each keeps its value, so a departure counts whether or not the navigator waits at that moment.
    private readonly TaskCompletionSource<DungeonGroupModelParameter> _dungeonButtonClicked = new();
    private readonly TaskCompletionSource<ExpeditionResult> _expeditionButtonClicked = new();
    private readonly TaskCompletionSource _startUpTcs = new();
    private readonly TaskCompletionSource _clickRanchTcs = new();

    /// <summary>Locks every control of the village, also before the greeting has begun.</summary>
    protected CanvasGroup Controls { get; } = new() { Interactable = false };

    private bool IsLeaving =>
        _dungeonButtonClicked.Task.IsCompleted || _expeditionButtonClicked.Task.IsCompleted || _startUpTcs.Task.IsCompleted || _clickRanchTcs.Task.IsCompleted;

    public Task<DungeonGroupModelParameter> AwaitClickDungeonButton(CancellationToken ct) => _dungeonButtonClicked.Task.WaitAsync(ct);

    public Task<ExpeditionResult> AwaitExpeditionFinished(CancellationToken ct) => _expeditionButtonClicked.Task.WaitAsync(ct);

    /// <summary>Reserved: only the token ends it. A replay is asked for through <see cref="AwaitClickDungeonButton"/>.</summary>
    public Task<AdventureResult> AwaitDungeonReplay(CancellationToken ct) => new TaskCompletionSource<AdventureResult>().Task.WaitAsync(ct);

    public Task AwaitStartUp(CancellationToken ct) => _startUpTcs.Task.WaitAsync(ct);

    public Task AwaitClickRanch(CancellationToken ct) => _clickRanchTcs.Task.WaitAsync(ct);

    /// <param name="model">What the flows work with.</param>
    /// <param name="ct">The page's token, which ends every flow.</param>
    public abstract void SetBinding(HomePageModel model, CancellationToken ct);

    public abstract void SetIsNewSellingItem(bool value);

    public abstract void SetIsNewRegisteredEnemy(bool value);

    public abstract void SetIsNewDungeonItem(bool value);

    public abstract void SetGold(int value);

    public abstract void SetMedal(int value);

    public abstract void SetRemainingTime(TimeSpan? value);

    public abstract void SetCanAcquisitionBread(bool value);

    public abstract void SetIsBoosting(bool value);

    public abstract void SetHasFreeMedals(bool value);

    /// <summary>Runs a flow with the village's controls locked, so that no press between two of its windows starts another.</summary>
    public async Task RunAloneAsync(Func<Task> flow)
    {
        Controls.Interactable = false;
        Object.World.Events.Selected = null;
        try
        {
            await flow();

            // Some windows lead on to another one without waiting for it.
            var dialogs = this.GetDialogGroup();
            await TaskHelper.WaitUntil(_ => dialogs is not { ExistsShownDialogs: true }, null, default);
        }
        finally
        {
            if (this.Exists() && !IsLeaving)
            {
                Controls.Interactable = true;
                SetCursor();
            }
        }
    }

    /// <summary>Waits for the network's time, behind the busy mark unless it is known.</summary>
    public Task AwaitTimeAsync(HomePageModel model, CancellationToken ct) =>
        model.GroupModel.AskForTimeAsync() is { IsCompleted: false } query
            ? this.RequireDataBagValue<ILoading>().LoadingOn(query.WaitAsync, ct)
            : Task.CompletedTask;

    /// <summary>Selects the button from which keys and gamepads go on.</summary>
    protected abstract void SetCursor();

    protected Task GoToRanchAsync()
    {
        _clickRanchTcs.TrySetResult();
        return Task.CompletedTask;
    }

    protected Task<T?> ShowAsync<T>(object dialogModel, CancellationToken ct = default) => this.GetDialogGroup().ShowAsync<T>(dialogModel, ct);

    protected Task TellAsync(string text, string title = "") => this.GetDialogGroup().ShowAsync(title, text);

    /// <param name="text">The question.</param>
    /// <param name="positiveLabel">Says yes. With it, the other button is called "Close".</param>
    protected Task<bool> AskAsync(string text, string? positiveLabel = null) => this.GetDialogGroup().ShowAsync(
        text, CommonDialogMode.OkCancel, buttonLabels: positiveLabel is null ? null : [TermDefinition.Common.Close, positiveLabel]);

    private Task ShowAsync(object dialogModel, CancellationToken ct = default) => this.GetDialogGroup().ShowAsync(dialogModel, ct);
}
