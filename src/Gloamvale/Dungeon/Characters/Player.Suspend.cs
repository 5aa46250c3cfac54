/*
 * Turns the player's state into the record from which a run is resumed or its result reported. The
 * constructor reads most of it back, while statuses and DoubleSpeedStep return through
 * RestoreStatus. Level and AttackBaseValue aren't stored, because the constructor derives them
 * from Exp. Of a boost only its presence is kept, and the ability itself must be handed to the
 * constructor again.
 */
namespace InGame;

public sealed partial class Player
{
    // Only results have these bits, which no kind of item stands for.
    private const SealType MortigolemHeadgear = (SealType)0x100;
    private const SealType RatedTimeAttack = (SealType)0x200;

    public PlayerInterruptionData ToInterruptionData(ReplayManager replayManager, bool isGameResult, bool isRatedTimeAttackCleared) => new()
    {
        Loc = Loc.ToInterruptionData(),
        Dir = Dir,
        Hp = Hp,
        MaxHp = MaxHp,
        StatusData = ToStatusInterruptionData(),
        Satiety = Satiety,
        MaxSatiety = MaxSatiety,
        SatietyInternal = _satietyUpdater.ToInterruptionData(),
        Power = Power,
        MaxPower = MaxPower,
        Exp = Exp,
        Gold = Gold.Value,
        IsSkinDiving = IsSkinDiving,
        Items = [.. GetAllItemInterruptionData()],
        EquipmentItemIds = GetEquipmentItemIds(),
        IdentifiedItemMasterIds = ItemIdentificationManager.GetIdentifiedMasterIds(),
        HpNaturalHealingFraction = _hpNaturalHealingUpdater.HpFraction,
        DoubleSpeedStep = DoubleSpeedStep,
        ItemSortedOnTurn = replayManager.ItemSorted,
        IsBoosting = IsBoosting,
        EquippedHeadgearMasterId = Headgear?.Id,
        Sealing = isGameResult ? GetResultSealing(isRatedTimeAttackCleared) : Sealing,
        ContinueCount = ContinueCount,
        DeathReason = DeathReason.ToInterruptionData(),
    };

    public IEnumerable<ItemInterruptionData> GetAllItemInterruptionData() =>
        _items.Concat(_crystals).Select(item => item.ToInterruptionData(0, 0, isDiscovered: false));

    /// <summary>
    /// Adds the result's bits to a copy and leaves Sealing itself alone. A Sealing of 0x3 with both
    /// conditions met gives 0x303.
    /// </summary>
    private SealType GetResultSealing(bool isRatedTimeAttackCleared) =>
        Sealing | (IsPutMortigolemInitially ? MortigolemHeadgear : 0) | (isRatedTimeAttackCleared ? RatedTimeAttack : 0);
}
