using System.Diagnostics.CodeAnalysis;
using GeneratedCommon.Data;
using InGame;
using PvCommon.Common;

namespace Pelvane.Gloamvale.Pages.Dungeon;

/// <summary>The player's bag, or the monster crystals. It serves one opening of the window.</summary>
public sealed partial class DungeonItemSelectionDialogModel : BindableBase
{
    private readonly Player _player;
    private readonly DungeonItem? _formerItem;

    public DungeonItemSelectionDialogModel(
        Player player, bool isCrystal, float scrollPosition, bool isEnemyCaptuableDungeon, DungeonItem? formerItem)
    {
        _player = player;
        _formerItem = formerItem;
        ScrollPosition = scrollPosition;
        IsEnemyCaptuableDungeon = isEnemyCaptuableDungeon;
        ItemCount = new(player.Items.Count, player.ItemMaxCount);
        CrystalCount = new(player.Crystals.Count, player.CrystalMaxCount);
        ShowTab(isCrystal);
    }

    /// <summary>Whether the crystals are shown.</summary>
    [BindableProperty] public partial bool IsCrystal { get; private set; }

    /// <summary>The rows of the list.</summary>
    [BindableProperty] public partial DungeonItemSelectionContentModelBase[] ContentModels { get; private set; }

    public Fraction<int> ItemCount { get; }

    public Fraction<int> CrystalCount { get; }

    /// <summary>Where the list stands at first, 1 for its start.</summary>
    public float ScrollPosition { get; }

    /// <summary>What the player has looked at before, and goes on from.</summary>
    public DungeonItemSelectionContentModelBase? FormerRow => Array.Find(ContentModels, row => row.Item == _formerItem);

    /// <summary>Whether meat for taming is sold here.</summary>
    public bool IsEnemyCaptuableDungeon { get; }

    public bool IsItemFull => _player.BaggageIsFull;

    [MemberNotNull(nameof(ContentModels))]
    public void ShowTab(bool isCrystal)
    {
        IsCrystal = isCrystal;
        Invalidate();
    }

    public void SortItems()
    {
        _player.SortItems();
        Invalidate();
    }

    [MemberNotNull(nameof(ContentModels))]
    private void Invalidate() => ContentModels = IsCrystal
        ? [.. _player.Crystals.Select(static item => new DungeonCrystalSelectionContentModel(item))]
        : [.. _player.Items.Select(item => new DungeonItemSelectionContentModel(item, _player.IsEquipItem(item)))];
}
