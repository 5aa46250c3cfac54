using System.Collections;
using PvCommon;

namespace InGame;

/// <content>How a run and its player begin.</content>
public sealed partial class MainSystem
{
    private IEnumerator InitializeDungeonIterator(int saveDataVersion)
    {
        var master = Masters.GetDungeon(_model.SelectedDungeonMasterId)!;
        var character = Masters.GetCharacter(_model.SelectedCharacterMasterId)!;
        var broughtItems = _model.BaggageItems;
        _dungeon = CreateDungeon(
            master,
            character,
            initialItemIdCounter: broughtItems.Select(item => item.Id).DefaultIfEmpty().Max() + 1,
            isStartFromCheckpoint: _model.PlayerLevel != 1 && !master.IsBossRush);
        _enemyCrystalDropCountdownManager = CreateEnemyCrystalDropCountdownManager(counter: 0);
        var items = Array.ConvertAll(
            broughtItems,
            item => DungeonItemFactory.CreateFromItem(item, item.ItemMaster!, DungeonItemIdentificationFlags));
        _player = PlayerFactory.Create(
            saveDataVersion,
            character,
            Loc.Zero,
            MasterGetter,
            _model.PlayerLevel,
            isSkinDiving: items.Length == 0,
            _model.IsBoosting ? master.BoostAbility : null,
            _model.Seed);
        yield return InitializePlayerIterator(
            Player, null, items, _model.EquippedItemIds, _model.EquippedHeadgear, isFromInterruption: false);
        foreach (var item in Player.Items)
        {
            Player.IdentifyItemDirectly(item);
        }

        UIView.Init(_dungeon, Player, IsReplaying, this);
        SetupAutoDashMode(OptionModel.DefaultIsAutoDash, _dungeon);
        _playTimer.Reset();
        _playTimer.Start();
        MoveNextFloor(
            _model.SelectedFloorNumber, isPlaySe: false, isEnteredEnemyHouseInCurrentFloor: false, isJustArrivedFromHome: true);
    }

    private IEnumerator InitializePlayerIterator(
        Player player, Loc? loc, DungeonItem[] items, int[] equipmentItemIds, ItemMaster? equippedHeadgear, bool isFromInterruption)
    {
        yield return null;
        player.ResetEquipment();
        player.SetCallback(OnPlayerStatusAdded, OnPlayerStatusRemoved);
        if (loc is { } place)
        {
            player.UpdateLoc(place);
        }

        player.InitItems(items);
        foreach (var item in player.Items.Where(item => equipmentItemIds.Contains(item.Id)).ToArray())
        {
            Equip(player, item);
        }

        if (equippedHeadgear is not null)
        {
            player.EquipHeadgear(equippedHeadgear);
        }

        if (!isFromInterruption)
        {
            player.SetupReinforcementByAbility();
        }

        player.AddDisposable(player.ItemIdentificationManager.ObserveIdentify().Subscribe(OnItemIdentifiedDirectly));
        player.AddDisposable(player.ObserveItemSorted.Subscribe(_ => OnItemSorted()));
        ReserveHelpsFor(player);
    }

    private static void Equip(Player player, DungeonItem item)
    {
        switch (item.Type)
        {
            case ItemCategoryType.Weapon:
                player.EquipWeapon(item);
                break;
            case ItemCategoryType.Shield:
                player.EquipShield(item);
                break;
            case ItemCategoryType.Arrow:
                player.EquipArrow(item);
                break;
            case ItemCategoryType.Accessory:
                player.EquipAccessory(item);
                break;
        }
    }

    /// <summary>Explains what the player could do, at the moment when he could use it.</summary>
    private void ReserveHelpsFor(Player player)
    {
        player.AddDisposable(player.ObserveHpDataChanged.Where(_ => IsActRunning).Subscribe(_ => ReserveHpAlert()));
        player.AddDisposable(player.ObserveSatietyDataChanged.Subscribe(
            _ => ReserveSatietyAlert(IsActRunning ? GameState.Act : GameState.TurnEnded)));
        player.AddDisposable(player.ObserveCrystalsAdd.Where(_ => IsActRunning).Subscribe(
            crystal => ReserveItemGuideHelp(crystal, GameState.Act)));
        player.AddDisposable(player.ObserveItemAdd.Where(_ => IsActRunning).Subscribe(item =>
        {
            if (item.IsUnidentified)
            {
                ReserveHelpIf(GameState.Act, HelpIdGetter.UnidentifiedItemGot);
            }
            else
            {
                ReserveItemGuideHelp(item, GameState.Act);
            }

            ReserveHpAlert();
            ReserveSatietyAlert(GameState.Act);
        }));

        void ReserveHpAlert()
        {
            if (player.IsAlertHp && player.HasItem(SkillType.CureHp, onlyIdentified: true))
            {
                ReserveHelpIf(GameState.TurnEnded, HelpIdGetter.PlayerHpAlert);
            }
        }

        void ReserveSatietyAlert(GameState nextGameState)
        {
            if (player.IsAlertSatiety && player.HasItem(ItemCategoryType.Food))
            {
                ReserveHelpIf(nextGameState, HelpIdGetter.PlayerSatietyAlert);
            }
        }
    }
}
