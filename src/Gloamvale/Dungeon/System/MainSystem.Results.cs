using GeneratedCommon;

namespace InGame;

/// <content>What of a finished run comes home, worked out from its stored result.</content>
public sealed partial class MainSystem
{
    private const int AppInternalVersion = 2;

    public static DungeonResult GetDungeonResult(
        MasterRepository masters, DungeonResultType dungeonResultType, DungeonResultManager manager, DungeonMaster? dungeonMaster) =>
        dungeonMaster is { IsBossRush: true }
            ? GetDungeonResultInBossRushDungeon(masters, dungeonResultType, manager)
            : CreateDungeonResult(masters, dungeonResultType, manager, (player, item) => ComesHome(dungeonResultType, player, item));

    /// <summary>Whoever loses here keeps what he had brought.</summary>
    public static DungeonResult GetDungeonResultInBossRushDungeon(
        MasterRepository masters, DungeonResultType dungeonResultType, DungeonResultManager manager)
    {
        var initialItemIdCounter = GetResultData(manager).InitialItemIdCounter;
        return CreateDungeonResult(
            masters,
            dungeonResultType,
            manager,
            (_, item) => dungeonResultType == DungeonResultType.GameClear || item.Id < initialItemIdCounter);
    }

    public static AdventureResult CreateAdventureResult(MasterRepository masters, DungeonResultManager manager)
    {
        var data = GetResultData(manager);
        var player = data.PlayerInterruptionData;
        var dungeonMaster = masters.GetDungeon(data.DungeonId);
        var setting = masters.DungeonSettingMaster;
        var isClear = data.ResultType == DungeonResultType.GameClear;
        return new AdventureResult
        {
            DungeonMasterId = data.DungeonId,
            CharacterMasterId = data.PlayerCharacterMasterId,
            ResultType = data.ResultType,
            ResultContent = data.ResultOutlineMessage,
            Level = player.Level,
            Exp = player.Exp,
            MaxHp = player.MaxHp,
            Power = player.Power,
            MaxPower = player.MaxPower,
            Gold = player.Gold,
            Weapon = ToRewardItem(player.EquippedWeapon),
            Shield = ToRewardItem(player.EquippedShield),
            Accessory = ToRewardItem(player.EquippedAccessory),
            ElapsedTurns = data.DungeonTurnCount,
            ElapsedSeconds = data.ElapsedTime,
            LapRecordsSeconds = data.LapRecordsSeconds,
            CompletedFloorNumber = isClear ? data.FloorNumber : data.FloorNumber - 1,
            Score = ScoreCalculator.Calc(
                data.FloorNumber,
                player.Gold,
                player.Items.Select(item => item.Item),
                isClear ? setting.FloorAchievementBonusScore : 0,
                setting.FloorReachingBonusScore),
            IsSkinDiving = player.IsSkinDiving,
            IsStartFromCheckpoint = data.IsStartFromCheckpoint,
            Date = data.Date,
            IsBoosted = player.IsBoosting ?? false,
            Headgear = player.EquippedHeadgearMasterId,
            Sealed = isClear && dungeonMaster is { IsNormal: true } or { IsTimeAttack: true } or { IsBossRush: true } ? player.Sealing : null,
            AppInternalVersion = AppInternalVersion,
        }.With(masters);
    }

    private static DungeonResult CreateDungeonResult(
        MasterRepository masters,
        DungeonResultType dungeonResultType,
        DungeonResultManager manager,
        Func<PlayerInterruptionData, Item, bool> comesHome)
    {
        var data = GetResultData(manager);
        var player = data.PlayerInterruptionData;
        Item[] items =
        [
            .. player.Items.Select(item => item.Item)
                .Where(item => item.ItemMaster is { Type: not ItemCategoryType.Crystal } && comesHome(player, item)),
        ];
        var (cursed, equipped) = items.Where(player.IsEquipItem).Partition(item => item.IsCursed);
        return new DungeonResult(
            dungeonResultType,
            CreateAdventureResult(masters, manager),
            Array.ConvertAll(equipped, item => item.Id),
            items,
            Array.ConvertAll(cursed, item => item.Id),
            data.GalleryAchievements);
    }

    private static bool ComesHome(DungeonResultType resultType, PlayerInterruptionData player, Item item)
    {
        var category = item.ItemMaster?.Type;
        return resultType switch
        {
            DungeonResultType.GameClear or DungeonResultType.EscapeWithAllItems => true,
            DungeonResultType.EscapeWithOnlyEquipments => category == ItemCategoryType.Feed || player.IsEquipItem(item),
            DungeonResultType.EscapeWithOnlyWeaponAndShield => category == ItemCategoryType.Feed
                || (player.IsEquipItem(item) && category is ItemCategoryType.Weapon or ItemCategoryType.Shield),
            _ => false,
        };
    }

    private static RewardItem? ToRewardItem(Item? item) => item is null ? null : new RewardItem(item.ItemMasterId, item.Value);

    private static DungeonResultData GetResultData(DungeonResultManager manager) =>
        manager.ResultData ?? throw new InvalidOperationException("The run has no result: it was only left. Ask IsInterrupted first.");
}
