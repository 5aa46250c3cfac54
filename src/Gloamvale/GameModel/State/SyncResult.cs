using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>All that the player owns, has seen and has achieved outside a run, as it is saved.</summary>
/// <remarks>Rules change the live state, which makes a new one for every save.</remarks>
[Record(Dependent = true)]
public sealed partial class SyncResult
{
    [Field(0)] public int Gold { get; set; }

    [Field(1)] public int ExpeditionTicket { get; set; }

    [Field(2)] public Id[]? EquippedItemIds { get; set; }

    [Field(3)] public Item[]? BaggageItems { get; set; }

    [Field(4)] public Item[]? StorehouseItems { get; set; }

    [Field(5)] public Id[]? PurchasedExtendStorehouseCapacityProductMasterIds { get; set; }

    [Field(6)] public int? LatestSelectedCharacterId { get; set; }

    [Field(7)] public Id[]? UnlockedCharacterIds { get; set; }

    [Field(8)] public bool Reserved8 { get; set; }

    [Field(9)] public ActionRecordDungeon[]? DungeonRecords { get; set; }

    [Field(10)] public GalleryAchievement[]? GalleryAchievements { get; set; }

    [Field(11)] public ActionRecordExpedition[]? ExpeditionRecords { get; set; }

    [Field(12)] public CurrentExpedition? CurrentExpedition { get; set; }

    [Field(13)] public ExpeditionCompleteInstantlyLog? ExpeditionCompleteInstantlyLog { get; set; }

    [Field(14)] public int ExpeditionNetworkFailedCount { get; set; }

    [Field(15)] public int ExpeditionValidationSuccessCount { get; set; }

    [Field(16)] public ReadDrama[]? ReadDramas { get; set; }

    [Field(17)] public ReadTips[]? ReadTips { get; set; }

    [Field(18)] public bool IsOpeningRead { get; set; }

    [Field(19)] public bool IsEndingRead { get; set; }

    [Field(20)] public bool IsAchievedTimeAttack { get; set; }

    [Field(21)] public Id[]? PurchasedShopMasterIds { get; set; }

    [Field(22)] public Id[]? ShopLineupIds { get; set; }

    [Field(23)] public Id[]? DungeonLineupIds { get; set; }

    [Field(24)] public bool IsAcquiredBread { get; set; }

    [Field(25)] public bool Reserved25 { get; set; }

    [Field(26)] public Id[]? OpenedDungeonRewardGiftIds { get; set; }

    [Field(27)] public Id[]? OpenedOneTimeGiftIds { get; set; }

    [Field(28)] public Id[]? OpenedGalleryGiftIds { get; set; }

    [Field(29)] public DateTimeOffset OpenedDailyGiftDateTime { get; set; }

    [Field(30)] public int TotalDungeonPlayTimeSeconds { get; set; }

    [Field(31)] public bool? IsAcquiredTrophy { get; set; }

    [Field(32)] public bool? IsBoosting { get; set; }

    [Field(33)] public bool? Reserved33 { get; set; }

    [Field(34)] public bool? IsReviewed { get; set; }

    [Field(35)] public int? Medal { get; set; }

    [Field(36)] public AdWatchedDateTime[]? AdWatchedDateTimes { get; set; }

    [Field(37)] public EquippedHeadgear[]? EquippedHeadgears { get; set; }

    [Field(38)] public Id[]? AcquiredItemIds { get; set; }

    [Field(39)] public AdWatchedDateTime[]? AdWatchedDateTimesInDungeon { get; set; }

    [Field(40)] public int? PurchasedExpeditionTicket { get; set; }

    [Field(41)] public FavoriteMonster[]? FavoriteMonsters { get; set; }

    [Field(42)] public int? DataVersionInternal { get; set; }

    [Field(43)] public DateTimeOffset? LatestRunDate { get; set; }

    [Field(44)] public OpenPayment? OpenPayment { get; set; }
}
