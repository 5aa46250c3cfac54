using System.Collections;
using PvCommon;
using PvCommon.UI.Controls;

namespace InGame;

/// <content>Story scenes and help. A replay shows none of them.</content>
public sealed partial class MainSystem
{
    private const float PauseBeforeHelp = 0.85f;

    private HelpManager? HelpManager => field ??= this.GetDataBagValue<HelpManager>();

    /// <summary>Whether a help would show the player anything new.</summary>
    public bool NeedsPlayHelp(int helpMasterId) => !IsReplaying && HelpManager?.ExistsHelp(helpMasterId) == true;

    public IEnumerator PlayHelpIf(int helpMasterId, int? characterMasterId = null)
    {
        if (!IsReplaying && HelpManager is { } manager)
        {
            yield return manager.PlayHelpAsync(helpMasterId, characterMasterId);
        }
    }

    /// <summary>Moves the helps that wait for this state to the front; true when there are any.</summary>
    public bool TransferDramaQueue(GameState targetGameState) => _helpQueue.Transfer(targetGameState);

    public IEnumerator PlayOpeningDrama(int dramaId, CancellationToken ct) => PlayDungeonDrama(DramaCategory.Opening, dramaId, ct);

    public IEnumerator PlayEndingDrama(int dramaId, CancellationToken ct) => PlayDungeonDrama(DramaCategory.Ending, dramaId, ct);

    public Task OpeningAsync(Func<CancellationToken, IEnumerator> routine, CancellationToken ct) =>
        TaskHelper.StartCoroutine(routine(ct), ct, this);

    public Task EndingAsync(Func<CancellationToken, IEnumerator> routine, CancellationToken ct) => OpeningAsync(routine, ct);

    public void SetEndingRead() => _model.DungeonModel.SetEndingRead();

    public Task PlayCredit(CancellationToken ct) => this.GetDialogGroup().ShowAsync(this.Dialogs.CreateCreditTitle(isAutomaticOnly: true), ct);

    /// <summary>The callback gets the state that the last help asks for.</summary>
    private IEnumerator PlayHelp(Action<GameState> callback, HelpRequest[] requests)
    {
        yield return new WaitForSeconds(PauseBeforeHelp);
        foreach (var request in requests)
        {
            yield return PlayHelpIf(request.HelpId);
        }

        callback(requests[^1].NextGameState);
    }

    private void ReserveHelpIf(GameState nextGameState, int helpMasterId)
    {
        if (NeedsPlayHelp(helpMasterId))
        {
            _helpQueue.Put(helpMasterId, nextGameState);
        }
    }

    private void ReserveItemGuideHelp(DungeonItem item, GameState nextGameState)
    {
        if (MasterGetter.FindItemMaster(item.MasterId) is not { } master)
        {
            return;
        }

        foreach (var guide in ItemGuideModel.MatchAll(master))
        {
            if (guide.HelpId is { } helpId)
            {
                ReserveHelpIf(nextGameState, helpId);
            }
        }
    }

    public IEnumerator PlayDungeonDrama(DramaCategory category, int dramaId, CancellationToken ct)
    {
        if (!IsReplaying)
        {
            yield return this.PlayDrama(category, dramaId, _dungeon.CharacterMaster.Id, ct == default ? NavigationToken : ct);
        }
    }

    private bool NeedsPlayOpeningEvent(bool isContinueFromInterruptionData) =>
        IsTutorialDungeon
        && FloorNumber == 1
        && _dungeon.DungeonTurnCount == 1
        && !(isContinueFromInterruptionData && _model.DungeonModel.IsOpeningRead);

    private void SetupOpeningEvent()
    {
        Player.FreezeFalldownLast();
        HideUi();
    }

    private void CleanupOpeningEvent() => ShowUi();
}
