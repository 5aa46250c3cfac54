using System.Collections;

namespace InGame;

/// <content>What happens to the player.</content>
public sealed partial class MainSystem
{
    private const float StealthAlpha = 0.5f;

    public IEnumerator PostPlayerStatusAdded(StatusType statusType)
    {
        if (statusType != StatusType.None)
        {
            yield return PlayHelpIf(HelpIdGetter.ToHelpId(statusType));
        }
    }

    public void OnPlayerTrapFired(FieldTrap fieldTrap)
    {
        if (IsActRunning)
        {
            ReserveHelpIf(GameState.Act, HelpIdGetter.TrapFired);
        }
    }

    /// <summary>A replay has to sort the bag before the next act, too.</summary>
    public void OnItemSorted() => ReplayManager.OnItemSorted();

    public IEnumerator ShowAlermIterator() => AlermEffect.Play();

    private void OnPlayerStatusAdded(StatusType statusType)
    {
        switch (statusType)
        {
            case StatusType.Blindness:
                UpdateSight();
                break;
            case StatusType.Eyewash:
                _enemies.ForEach(ShowGhostIfSeen);
                UpdateFieldTrapVisible();
                break;
            case StatusType.DoubleSpeed:
                _enemies.ForEach(enemy => enemy.ConsumeActCount(1));
                Player.DoubleSpeedStep = 0;
                break;
            case StatusType.Stealth:
                Player.SetAlpha(StealthAlpha);
                break;
        }
    }

    private void OnPlayerStatusRemoved(StatusType statusType)
    {
        switch (statusType)
        {
            case StatusType.Blindness:
                LookAround();
                UpdateSight();
                break;
            case StatusType.Eyewash:
                UpdateFieldTrapVisible();
                break;
            case StatusType.DoubleSpeed:
                Player.DoubleSpeedStep = null;
                break;
            case StatusType.Stealth:
                Player.SetAlpha(1);
                break;
        }
    }

    private void UpdateSight()
    {
        UpdateEnemyVisible();
        UpdateFieldItemVisible();
        UpdateFieldTrapVisible();
        UpdateSpotlight(Player.Loc);
    }

    /// <summary>Whoever knows one item of a kind knows them all.</summary>
    private void OnItemIdentifiedDirectly(int itemMasterId)
    {
        var others = _fieldItems.Select(fieldItem => fieldItem.Item).Concat(_enemies.Select(enemy => enemy.StolenItem).CollectNotNull());
        foreach (var item in others.Where(item => item.MasterId == itemMasterId))
        {
            item.IdentifyIndirectly();
        }

        Player.IdentifyItemIndirectlyByMasterId(itemMasterId);
    }
}
