using System.Collections;
using Pelvane.Gloamvale;

namespace InGame;

/// <content>Windows in which the player chooses what to do.</content>
public sealed partial class MainSystem
{
    private IEnumerator OnClickItemButtonIterator(bool isCrystal, CancellationToken ct) => throw new NotImplementedException();

    /// <summary>Asks for the item that a skill works on; null when there is none or the player thinks better of it.</summary>
    private Task<DungeonItem?> SelectedItemAsync(SkillType skillType) => throw new NotImplementedException();

    private IEnumerator ShowOtherMenuDialogIterator(CancellationToken ct) => throw new NotImplementedException();

    /// <summary>The callback is told whether there was anything underfoot.</summary>
    private IEnumerator ShowFootCommandWindow(Action<bool> setWasExecuted, CancellationToken ct) => throw new NotImplementedException();
}
