using System.Diagnostics.CodeAnalysis;
using GeneratedCommon.Data;
using PvCommon.Common;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>The bag or the storehouse, and what the player has ticked in it.</summary>
public sealed partial class HomeItemSelectionDialogModel : BindableBase
{
    public HomeItemSelectionDialogModel(ItemModel itemModel, CharacterModel characterModel, ItemStorageType type, int? selectedCharacterMasterId)
    {
        (ItemModel, CharacterModel) = (itemModel, characterModel);
        SelectedCharacterMasterId = selectedCharacterMasterId ?? characterModel.LatestSelectedCharacterId;
        ChangeSelectionType(type);
    }

    public ItemModel ItemModel { get; }

    public CharacterModel CharacterModel { get; }

    /// <summary>Whose bag it is.</summary>
    public int SelectedCharacterMasterId { get; }

    /// <summary>The tab that is shown.</summary>
    [BindableProperty] public partial ItemStorageType SelectionType { get; private set; }

    [BindableProperty] public partial Fraction<int> BaggageItemCount { get; private set; }

    [BindableProperty] public partial Fraction<int> StorehouseItemCount { get; private set; }

    [BindableProperty] public partial HomeItemSelectionContentModel[] ContentModels { get; private set; }

    /// <summary>How many rows are ticked.</summary>
    [BindableProperty] public partial int SelectedCount { get; private set; }

    public Item[] GetSelectedItems() => [.. ContentModels.Where(static row => row.Selected).Select(static row => row.Item)];

    public int[] GetSelectedItemIds() => [.. GetSelectedItems().Select(static item => item.Id)];

    /// <summary>Ticks all rows, or none.</summary>
    public void SetContentToggle(bool isOn)
    {
        foreach (var row in ContentModels)
        {
            row.Selected = isOn;
        }
    }

    [MemberNotNull(nameof(ContentModels), nameof(BaggageItemCount), nameof(StorehouseItemCount))]
    public void ChangeSelectionType(ItemStorageType type)
    {
        SelectionType = type;
        Invalidate();
    }

    public void SortItems()
    {
        ItemModel.Sort(SelectionType);
        Invalidate();
    }

    public void SellItem(IReadOnlyCollection<int> ids)
    {
        ItemModel.SellItem(ids);
        Invalidate();
    }

    /// <inheritdoc cref="ItemModel.Equip"/>
    public void Equip(Item item)
    {
        ItemModel.Equip(item);
        Invalidate();
    }

    /// <summary>Follows a change of the items. No row is ticked afterwards.</summary>
    [MemberNotNull(nameof(ContentModels), nameof(BaggageItemCount), nameof(StorehouseItemCount))]
    public void Invalidate()
    {
        var items = SelectionType == ItemStorageType.Storehouse ? ItemModel.StorehouseItems : ItemModel.BaggageItems;
        ContentModels = [.. items.Items.Select(CreateRow)];
        SelectedCount = 0;
        Recount();
    }

    /// <summary>Follows a change of the room that there is, and leaves the ticks alone.</summary>
    [MemberNotNull(nameof(BaggageItemCount), nameof(StorehouseItemCount))]
    public void Recount()
    {
        BaggageItemCount = new(ItemModel.BaggageItems.Items.Count(), CharacterModel.GetBaggageCapacity(SelectedCharacterMasterId));
        StorehouseItemCount = new(ItemModel.StorehouseItems.Items.Count(), ItemModel.StorehouseCapacity);
    }

    private HomeItemSelectionContentModel CreateRow(Item item)
    {
        var row = new HomeItemSelectionContentModel(item, ItemModel.IsEquippedItem(item));
        row.ToggleChanged.Subscribe(_ => SelectedCount = ContentModels.Count(static other => other.Selected));
        return row;
    }
}
