using System.Collections;

namespace InGame;

/// <content>Windows in which the player chooses what to do.</content>
public sealed partial class MainSystem
{
    private IEnumerator OnClickItemButtonIterator(bool isCrystal, CancellationToken ct) => throw new NotImplementedException();

    private IEnumerator ShowOtherMenuDialogIterator(CancellationToken ct) => throw new NotImplementedException();

    /// <summary>The callback is told whether there was anything underfoot.</summary>
    private IEnumerator ShowFootCommandWindow(Action<bool> setWasExecuted, CancellationToken ct) => throw new NotImplementedException();
}
