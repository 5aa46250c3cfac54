using System.Collections;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

/// <summary>What the player does, or what is done to it.</summary>
public abstract class ActPlayerBase(Player player) : Act(player)
{
    private const int LevelUpHelpId = 5018;

    public Player Player { get; } = player;

    public override bool ShouldSaveInterruptionData => true;

    /// <summary>Shows what an unidentified item is. False when that was no news.</summary>
    /// <param name="item">The item; it must be unidentified.</param>
    /// <param name="identificationState">How well the player gets to know it.</param>
    /// <param name="itemOldTrueName">The name to show, when the item has changed since.</param>
    /// <param name="sys">The run.</param>
    public bool RevealUnidentifiedItem(
        DungeonItem item, ItemIdentificationState identificationState, string? itemOldTrueName, MainSystem sys)
    {
        var isKnownAccessory = item.IsAccessory && item.IdentificationState == ItemIdentificationState.IdentifiedIndirectly;
        var alias = item.DisplayNameWithColor;
        switch (identificationState)
        {
            case ItemIdentificationState.IdentifiedDirectly:
                Player.IdentifyItemDirectly(item);
                break;
            case ItemIdentificationState.IdentifiedIndirectly:
                Player.IdentifyItemIndirectly(item);
                break;
        }

        if (isKnownAccessory)
        {
            return false;
        }

        if (itemOldTrueName is null)
        {
            sys.Msg.IdentifyItem(alias, item);
        }
        else
        {
            sys.Msg.IdentifyItem(alias, itemOldTrueName);
        }

        return true;
    }

    /// <summary>Picks an item up, if there is room for it.</summary>
    protected static void TakeFieldItem(FieldItemContentModel fieldItem, MainSystem sys)
    {
        var item = fieldItem.Item;
        if (!sys.AddPlayerItem(item))
        {
            sys.MessageFormat(GetFullBagFormat(item), item.DisplayNameWithColor);
            return;
        }

        sys.Msg.PickUpItem(item);
        sys.Play(item.IsGold ? SoundEffects.PlayerPickUpGold : SoundEffects.PlayerPickUpItem);
        sys.RemoveFieldItem(fieldItem);
    }

    /// <summary>Says that the bag for such an item is full.</summary>
    protected static string GetFullBagFormat(DungeonItem item) =>
        item.IsCrystal ? TermDefinition.DungeonPage.CrystalsAreFull : TermDefinition.DungeonPage.BaggageIsFull;

    /// <summary>The player can't part with a cursed thing that it wears.</summary>
    protected static IEnumerator RefuseCursedItem(MainSystem sys)
    {
        sys.Play(SoundEffects.PlayerEquipmentCursed);
        sys.Msg.CursedEquipmentItemAction();
        yield return new WaitForSeconds(0.7f);
    }

    protected bool IsCursedEquipment(DungeonItem item) => item.IsCursed && Player.IsEquipItem(item);

    /// <summary>Lays something at the player's feet.</summary>
    protected void PutAtFeet(DungeonItem item, MainSystem sys) =>
        sys.AddFieldItem(FieldItemFactory.CreateWithDiscovered(item, Player.Loc, Player.IsBlindness, isChecked: true));

    protected PlayerActRecord CreateRecord(PlayerActType type, int arg1 = 0, int arg2 = 0) => new(type, Player.Dir, arg1, arg2);

    protected override IEnumerator StartRun(MainSystem sys)
    {
        var oldLevel = Player.LevelValue;
        yield return base.StartRun(sys);
        if (Player.LevelValue > oldLevel)
        {
            yield return new WaitForSeconds(0.5f);
            sys.MessageFormat(TermDefinition.DungeonPage.LevelUpMessageFormat, Player.Name, Player.LevelValue);
            sys.Play(SoundEffects.PlayerLevelUp);
            yield return Player.ActionLevelUp();
            yield return sys.PlayHelpIf(LevelUpHelpId);
        }

        yield return sys.OnCaptureEnemyIfExists(isOwnerDied: false);
    }

    protected override void OnFinished(MainSystem sys) => sys.OnPlayerActFinished();
}
