using GeneratedCommon;
using PvCommon;

namespace Pelvane.Gloamvale;

/// <summary>What is remembered of a run, in the history and in the rankings.</summary>
[Record(Dependent = true)]
public sealed partial class AdventureResult
{
    private readonly LastingSubject<bool> _protectedChanged = new();

    [Field(0)] public bool? IsProtectedInternal { get; set; }

    [Field(1), RefersTo(typeof(DungeonMaster))] public int DungeonMasterId { get; set; }

    [Field(2), RefersTo(typeof(CharacterMaster))] public int CharacterMasterId { get; set; }

    [Field(3)] public DungeonResultType ResultType { get; set; }

    [Field(4)] public string ResultContent { get; set; }

    [Field(5)] public int Level { get; set; }

    [Field(6)] public int Exp { get; set; }

    [Field(7)] public int MaxHp { get; set; }

    [Field(8)] public int Power { get; set; }

    [Field(9)] public int MaxPower { get; set; }

    [Field(10)] public int Gold { get; set; }

    [Field(11)] public RewardItem? Weapon { get; set; }

    [Field(12)] public RewardItem? Shield { get; set; }

    [Field(13)] public RewardItem? Accessory { get; set; }

    [Field(14)] public int ElapsedTurns { get; set; }

    [Field(15)] public int ElapsedSeconds { get; set; }

    [Field(16)] public int CompletedFloorNumber { get; set; }

    [Field(17)] public int[]? LapRecordsSeconds { get; set; }

    [Field(18)] public int Score { get; set; }

    /// <summary>Whether the run began without any item from home.</summary>
    [Field(19)] public bool IsSkinDiving { get; set; }

    [Field(20)] public bool IsStartFromCheckpoint { get; set; }

    [Field(21)] public DateTimeOffset Date { get; set; }

    [Field(22)] public bool? IsBoostedInternal { get; set; }

    [Field(23), RefersTo(typeof(ItemMaster), As = "HeadgearItemMaster")] public int? Headgear { get; set; }

    /// <summary>What the player did without. It may have bits above <see cref="SealType.All"/>, so test with masks.</summary>
    [Field(24)] public SealType? Sealed { get; set; }

    [Field(25)] public int? AppInternalVersion { get; set; }

    /// <summary>The place in the ranking that was read last.</summary>
    public int Rank { get; set; }

    public IObservable<bool> ProtectedChanged => _protectedChanged.StartWithCurrent(() => IsProtected);

    /// <summary>Whether the history keeps it when it gets too long.</summary>
    public bool IsProtected
    {
        get => IsProtectedInternal ?? false;
        set
        {
            IsProtectedInternal = value;
            _protectedChanged.OnNext(value);
        }
    }

    public bool IsBoosted
    {
        get => IsBoostedInternal ?? false;
        set => IsBoostedInternal = value;
    }

    public Ability? BoostAbility => IsBoosted ? DungeonMaster?.BoostAbility : null;

    /// <summary>The date in a form that doesn't change when the player travels.</summary>
    public string ReplayDataFileNamePrefix => $"{Date.ToUniversalTime():yyyyMMddHHmmss}";
}
