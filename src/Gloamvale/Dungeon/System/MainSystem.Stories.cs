using System.Collections;

namespace InGame;

/// <content>Story scenes and help.</content>
public sealed partial class MainSystem
{
    public IEnumerator PlayHelpIf(int helpMasterId, int? characterMasterId = null) =>
        throw new NotImplementedException();

    /// <summary>Moves the helps that wait for this state to the front; true when there are any.</summary>
    public bool TransferDramaQueue(GameState targetGameState) =>
        throw new NotImplementedException();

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
}
