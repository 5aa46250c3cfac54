/*
 * Keeps where a skill comes from and turns it into a DamageCause. The owner type decides the cause
 * and which master record gives the id, and an item is told apart further by its category. The
 * skill id only decides the attribute. SkillCure also reads CauseType, to tell a potion from other
 * sources.
 */
namespace InGame;

/// <summary>Who carries a skill, and so what is to blame for its damage.</summary>
public sealed class SkillOwner(
    SkillOwnerType skillOwnerType,
    SkillType skillId,
    EnemyMaster? enemyMaster = null,
    ItemMaster? itemMaster = null,
    TrapMaster? trapMaster = null)
{
    public SkillOwnerType SkillOwnerType { get; } = skillOwnerType;

    /// <summary>
    /// An owner type without an arm of its own counts as Enemy.
    /// </summary>
    public CauseType CauseType => SkillOwnerType switch
    {
        SkillOwnerType.Trap => CauseType.Trap,
        SkillOwnerType.PlayerSelfDestruction => CauseType.PlayerSelfDestruction,
        SkillOwnerType.Item => ToCauseType(itemMaster?.Type),
        _ => CauseType.Enemy,
    };

    /// <summary>
    /// The id is 0 if the matching record wasn't given, and also for PlayerSelfDestruction,
    /// whatever records were passed.
    /// </summary>
    private int SourceMasterId => SkillOwnerType switch
    {
        SkillOwnerType.Enemy => enemyMaster?.Id ?? 0,
        SkillOwnerType.Item => itemMaster?.Id ?? 0,
        SkillOwnerType.Trap => trapMaster?.Id ?? 0,
        _ => 0,
    };

    // A frozen bomber doesn't explode.
    private CauseAttribute CauseAttribute =>
        skillId == SkillType.IceRod ? CauseAttribute.DisallowEnemyBlast : CauseAttribute.None;

    public DamageCause ToDamageCause() => new(CauseType, SourceMasterId, CauseAttribute);

    /// <summary>
    /// Null and unlisted categories end as ItemWeapon, so an Item owner made without an item record
    /// is reported as a weapon.
    /// </summary>
    private static CauseType ToCauseType(ItemCategoryType? category) => category switch
    {
        ItemCategoryType.Shield => CauseType.ItemShield,
        ItemCategoryType.Arrow => CauseType.ItemArrow,
        ItemCategoryType.Food => CauseType.ItemFood,
        ItemCategoryType.Potion => CauseType.ItemPotion,
        ItemCategoryType.Magic => CauseType.ItemMagic,
        ItemCategoryType.Wand => CauseType.ItemWand,
        ItemCategoryType.Gold => CauseType.ItemGold,
        ItemCategoryType.Accessory => CauseType.ItemRing,
        ItemCategoryType.Crystal => CauseType.ItemCrystal,
        _ => CauseType.ItemWeapon,
    };
}
