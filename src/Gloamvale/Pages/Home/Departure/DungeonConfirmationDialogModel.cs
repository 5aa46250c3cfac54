using System.Diagnostics.CodeAnalysis;
using GeneratedCommon.Data;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>Who goes into a dungeon, and with what.</summary>
public sealed partial class DungeonConfirmationDialogModel : BindableBase
{
    private readonly DungeonModel _dungeonModel;
    private readonly DungeonMaster _dungeon;
    private readonly CharacterMaster _character;

    public DungeonConfirmationDialogModel(
        int dungeonMasterId, int characterMasterId, MasterRepository masters, ItemModel itemModel, DungeonModel dungeonModel)
    {
        (ItemModel, _dungeonModel) = (itemModel, dungeonModel);
        _dungeon = masters.GetDungeon(dungeonMasterId) ?? throw new ArgumentException($"There is no dungeon {dungeonMasterId}.", nameof(dungeonMasterId));
        _character = masters.GetCharacter(characterMasterId) ?? throw new ArgumentException($"There is no character {characterMasterId}.", nameof(characterMasterId));
        RenderCharacter = new(CharacterImageId, null, null, null, InitialRenderCharacterState.Move);
        Invalidate();
    }

    /// <summary>The bag.</summary>
    [BindableProperty] public partial DungeonConfirmationItemContentModel[] ContentModels { get; private set; }

    public ItemModel ItemModel { get; }

    public RenderCharacterViewModel RenderCharacter { get; }

    public int DungeonMasterId => _dungeon.Id;

    public string DungeonName => _dungeon.DungeonName;

    public string CharacterName => _character.Name;

    public int CharacterImageId => _character.ImageId;

    public int BringingItemMaxCount => _dungeon.CanBringItem ? _character.ItemMaxCount : 0;

    public string BringingItemCountText =>
        string.Format(TermDefinition.DungeonConfirmationDialog.HoldingItemsInventoryFormat, ContentModels.Length, BringingItemMaxCount);

    public bool IsOverCapacity => ContentModels.Length > BringingItemMaxCount;

    public int StorehouseFreeSpace => ItemModel.StorehouseFreeSpace;

    /// <summary>The level on the first floor.</summary>
    public int PlayerInitialLevel => _dungeon.IsBossRush ? Math.Max(1, _dungeon.InitialLevel ?? 1) : 1;

    public bool TryStartFromCheckpoint([NotNullWhen(true)] out Checkpoint? checkpoint) =>
        _dungeonModel.TryStartFromCheckpoint(DungeonMasterId, out checkpoint) && checkpoint is not null;

    /// <inheritdoc cref="ItemModel.MoveAllBaggageItems"/>
    public bool MoveAllBaggageItems()
    {
        var isEmpty = ItemModel.MoveAllBaggageItems();
        Invalidate();
        return isEmpty;
    }

    public void SellItem(int itemId)
    {
        ItemModel.SellItem([itemId]);
        Invalidate();
    }

    /// <inheritdoc cref="ItemModel.Equip"/>
    public void Equip(Item item)
    {
        ItemModel.Equip(item);
        Invalidate();
    }

    /// <summary>Follows a change of the bag.</summary>
    [MemberNotNull(nameof(ContentModels))]
    public void Invalidate()
    {
        ContentModels = [.. ItemModel.BaggageItems.Items.Select(item => new DungeonConfirmationItemContentModel(item, ItemModel.IsEquippedItem(item)))];
        RenderCharacter.UpdateEquipment(ItemModel.EquippedWeapon?.ItemMaster, ItemModel.EquippedShield?.ItemMaster, ItemModel.GetEquippedHeadgear(_character.Id));
    }
}
