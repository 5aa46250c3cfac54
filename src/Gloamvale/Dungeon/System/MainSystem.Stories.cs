using System.Collections;
using Pelvane.Gloamvale;

namespace InGame;

/// <content>Story scenes and help.</content>
public sealed partial class MainSystem
{
    public IEnumerator PlayHelpIf(int helpMasterId, int? characterMasterId = null)
    {
        yield break;
    }

    /// <summary>Moves the helps that wait for this state to the front; true when there are any.</summary>
    public bool TransferDramaQueue(GameState targetGameState) => _helpQueue.Transfer(targetGameState);

    public IEnumerator PlayOpeningDrama(int dramaId, CancellationToken ct) =>
        throw new NotImplementedException();

    public IEnumerator PlayEndingDrama(int dramaId, CancellationToken ct) =>
        throw new NotImplementedException();

    public Task OpeningAsync(Func<CancellationToken, IEnumerator> routine, CancellationToken ct) =>
        throw new NotImplementedException();

    public Task EndingAsync(Func<CancellationToken, IEnumerator> routine, CancellationToken ct) =>
        throw new NotImplementedException();

    public void SetEndingRead() =>
        throw new NotImplementedException();

    public Task PlayCredit(CancellationToken ct) =>
        throw new NotImplementedException();

    private bool NeedsPlayHelp(int helpMasterId) => false;

    /// <summary>The callback gets the state that the last help asks for.</summary>
    private IEnumerator PlayHelp(Action<GameState> callback, HelpRequest[] requests) => throw new NotImplementedException();

    private void ReserveHelpIf(GameState nextGameState, int helpMasterId)
    {
    }

    private void ReserveItemGuideHelp(DungeonItem item, GameState nextGameState)
    {
    }

    private IEnumerator PlayDungeonDrama(DramaCategory category, int dramaId, CancellationToken ct)
    {
        yield break;
    }

    private bool NeedsPlayOpeningEvent(bool isContinueFromInterruptionData) => false;

    private void SetupOpeningEvent() => throw new NotImplementedException();

    private void CleanupOpeningEvent() => throw new NotImplementedException();
}
