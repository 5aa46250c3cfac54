using GeneratedCommon.Common;
using GeneratedCommon.Data;
using PvCommon.ComponentModel;
using PvCommon.Inventories;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>Leafs through the characters, and compares each with the one who goes at present.</summary>
public sealed partial class CharacterSelectionDialogModel : DisposeOnDetachingBindableBase
{
    private readonly CharacterModel _characterModel;
    private readonly ItemModel _itemModel;
    private readonly CharacterSelectionContentModel? _base;
    private int _selectedIndex;

    public CharacterSelectionDialogModel(
        MasterRepository masters, CharacterModel characterModel, ItemModel itemModel, int? dungeonMasterId, int baseCharacterMasterId, int? selectedCharacterMasterId)
    {
        (_characterModel, _itemModel) = (characterModel, itemModel);
        var approved = dungeonMasterId is { } id ? masters.GetDungeon(id)?.ApprovedCharacterIds : null;
        ContentModels =
        [
            .. masters.Characters
                .Where(master => approved?.Contains(master.Id) ?? true)
                .Select((master, index) => new CharacterSelectionContentModel(index, master, characterModel, masters.DramaSettingMaster)),
        ];
        _base = Find(baseCharacterMasterId) ?? ContentModels.FirstOrDefault();
        _selectedIndex = (Find(selectedCharacterMasterId) ?? _base)?.Index ?? 0;
        OnSelectedCharacterChanged();

        CharacterSelectionContentModel? Find(int? characterId) => Array.Find(ContentModels, row => row.Master.Id == characterId);
    }

    public CharacterSelectionContentModel[] ContentModels { get; }

    /// <summary>Who goes at present, and who is shown; nobody when the dungeon admits nobody.</summary>
    public (CharacterSelectionContentModel? Base, CharacterSelectionContentModel? Selected) BaseAndSelectedContent => (_base, SelectedContentModel);

    public CharacterSelectionContentModel? SelectedContentModel => ContentModels.ElementAtOrDefault(_selectedIndex);

    [BindableProperty] public partial RenderCharacterViewModel? RenderCharacter { get; private set; }

    public Item? EquipedWeapon => _itemModel.EquippedWeapon;

    public Item? EquipedShield => _itemModel.EquippedShield;

    public ItemMaster? EquipedHeadgear => SelectedContentModel is { } selected ? _itemModel.GetEquippedHeadgear(selected.Master.Id) : null;

    public bool CanSelectNext => _selectedIndex + 1 < ContentModels.Length;

    public bool CanSelectPrev => _selectedIndex > 0;

    public void SelectNextCharacter()
    {
        if (CanSelectNext)
        {
            _selectedIndex++;
            OnSelectedCharacterChanged();
        }
    }

    public void SelectPrevCharacter()
    {
        if (CanSelectPrev)
        {
            _selectedIndex--;
            OnSelectedCharacterChanged();
        }
    }

    protected override void OnFirstAttaching() =>
        _characterModel.UnlockedCharacterIds.ItemUpdated().Subscribe(_ => OnPropertyChanged(nameof(BaseAndSelectedContent))).AddTo(Disposables);

    private void OnSelectedCharacterChanged()
    {
        OnPropertyChanged(nameof(BaseAndSelectedContent));
        UpdateRenderCharacter();
    }

    private void UpdateRenderCharacter() => RenderCharacter = SelectedContentModel is { } selected
        ? new(selected.ImageId, EquipedWeapon?.ItemMaster, EquipedShield?.ItemMaster, EquipedHeadgear, InitialRenderCharacterState.None)
        : null;
}
