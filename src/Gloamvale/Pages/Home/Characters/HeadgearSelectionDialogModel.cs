using System.Diagnostics.CodeAnalysis;
using GeneratedCommon.Data;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>The headgear that a character owns.</summary>
public sealed partial class HeadgearSelectionDialogModel : BindableBase
{
    private readonly ItemModel _itemModel;

    public HeadgearSelectionDialogModel(ItemModel itemModel, int selectedCharacterMasterId)
    {
        (_itemModel, SelectedCharacterMasterId) = (itemModel, selectedCharacterMasterId);
        Invalidate();
    }

    /// <summary>Whose headgear it is. After a change, call <see cref="Invalidate"/>.</summary>
    public int SelectedCharacterMasterId { get; set; }

    [BindableProperty] public partial HeadgearSelectionContentModel[] ContentModels { get; private set; }

    public bool IsEquipped(ItemMaster item) => _itemModel.GetEquippedHeadgear(SelectedCharacterMasterId)?.Id == item.Id;

    public void EquipHeadgear(ItemMaster item) => Wear(item.Id);

    public void RemoveHeadgear() => Wear(null);

    /// <summary>Lists what the character owns now.</summary>
    [MemberNotNull(nameof(ContentModels))]
    public void Invalidate() =>
        ContentModels = [.. _itemModel.GetHeadgearItems(SelectedCharacterMasterId).Select(item => new HeadgearSelectionContentModel(item, IsEquipped(item)))];

    private void Wear(int? itemMasterId)
    {
        _itemModel.EquipHeadgear(SelectedCharacterMasterId, itemMasterId);
        Invalidate();
    }
}
