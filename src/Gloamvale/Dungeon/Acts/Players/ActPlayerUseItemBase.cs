/*
 * Carries the use of an item from its message to its effect. UseItemInternal plays the sound and
 * the pose for the item's type, reveals an unidentified potion or magic item, and then applies the
 * item to the player or to a target item; food may add one of the player's own skills. Subclasses
 * supply the item and clear it away, and CreatePlayerUseItemActRecord notes where it came from and
 * what it was used on.
 */
using System.Collections;
using Pelvane.Gloamvale.ResourceModel;
using PvCommon.Audio;

namespace InGame;

/// <summary>Eating, drinking, reading, and calling up crystals.</summary>
public abstract class ActPlayerUseItemBase(Player player) : ActPlayerBase(player)
{
    /// <summary>Whoever leaves the dungeon turns to the viewer.</summary>
    protected static bool IsForceTurnAroundFront(DungeonItem item) => item.HasSkill(SkillType.EscapeDungeon);

    protected IEnumerator UseItemInternal(DungeonItem item, bool isForceTurnAroundFront, DungeonItem? targetItem, MainSystem sys)
    {
        sys.Msg.UseItem(item);
        sys.Play(GetSound(item.Type));
        Player.ClearSealing(item.Type.ToSealType());
        yield return Anim_UseItem(item, isForceTurnAroundFront);
        if (item.IsPotion)
        {
            Player.IncreaseSatiety(sys.DungeonSettingMaster.PlayerSatietyIncreaseValueByPotion);
        }

        // The "or" belongs to the pattern, so being unidentified is required of both types. The
        // reveal comes before the effect, with a short pause between them.
        if (item.Type is ItemCategoryType.Potion or ItemCategoryType.Magic && item.IsUnidentified)
        {
            RevealUnidentifiedItem(item, ItemIdentificationState.IdentifiedDirectly, null, sys);
            yield return new WaitForSeconds(0.45f);
        }

        yield return targetItem is null ? item.Use(Player, sys) : item.Use(Player, targetItem, sys);
        // The checks run from left to right, so ChooseRandomEffect draws on sys.Random just for
        // food that isn't suppressed, and for a player with RandomEffect.
        if (item.Type == ItemCategoryType.Food
            && !item.HasAbility(AbilityType.BreadSkillSuppression)
            && Player.HasAbility(AbilityType.RandomEffect)
            && ChooseRandomEffect(item, sys) is { } skill)
        {
            yield return skill.Use(Player, sys);
        }
    }

    /// <summary>The pose that goes with an item.</summary>
    protected IEnumerator Anim_UseItem(DungeonItem item, bool isForceTurnAroundFront)
    {
        var dir = isForceTurnAroundFront ? Dir.S : Player.Dir;
        return item.Type switch
        {
            ItemCategoryType.Food => Player.ActionEat(dir),
            ItemCategoryType.Potion => Player.ActionDrink(dir, dontRestoreEquipment: item.HasSkill(SkillType.FrontLineDamage)),
            ItemCategoryType.Magic => Player.ActionRead(dir),
            ItemCategoryType.Crystal => ActionUseEnemyCrystal(item),
            _ => Nothing(),
        };

        // An empty iterator instead of null lets the caller yield the result without a check.
        static IEnumerator Nothing()
        {
            yield break;
        }
    }

    /// <summary>
    /// A foot item is recorded without its id, so its record holds at most the target's. For a bag
    /// item the order counts: its own id first, then the target's.
    /// </summary>
    protected PlayerActRecord CreatePlayerUseItemActRecord(DungeonItem item, DungeonItem? targetItem, bool isFootItem) =>
        (isFootItem, targetItem) switch
        {
            (true, null) => CreateRecord(PlayerActType.UseFootItem),
            (true, _) => CreateRecord(PlayerActType.ApplyOwnItemByFootItem, targetItem.Id),
            (false, null) => CreateRecord(PlayerActType.UseOwnItem, item.Id),
            (false, _) => CreateRecord(PlayerActType.ApplyOwnItemByOwnItem, item.Id, targetItem.Id),
        };

    private static IPlayList? GetSound(ItemCategoryType category) => category switch
    {
        ItemCategoryType.Food => SoundEffects.PlayerEating,
        ItemCategoryType.Potion => SoundEffects.PlayerSwallowing,
        ItemCategoryType.Magic => SoundEffects.PlayerMagic,
        ItemCategoryType.Crystal => SoundEffects.CrystalInvoke,
        _ => null,
    };

    /// <summary>
    /// Crystals use the player's own facing; a forced turn to the front doesn't reach this method.
    /// </summary>
    private IEnumerator ActionUseEnemyCrystal(DungeonItem crystal)
    {
        Player.DeactivateStatusIcon();
        var isHideWeaponTrail = crystal.SkillId is SkillType.CrystalAttackFront1 or SkillType.CrystalAttackFront3;
        yield return Player.EnemyCrystal(crystal.Value, Player.Dir, Player.ActualPosition, isHideWeaponTrail);
        Player.ActivateStatusIcon();
    }

    /// <summary>Food can set off one of the character's own skills, of those that would do anything now.</summary>
    private SkillBase? ChooseRandomEffect(DungeonItem food, MainSystem sys)
    {
        // Entries without a chance go first, then skills that would do nothing now, so the draw
        // covers useful skills only. Chances of 10, 0 and 30 leave two candidates, and if the
        // skill with 30 isn't effective, just the one with 10.
        var candidates = Player.SkillEntries
            .Where(entry => entry.Probability > 0)
            .Select(entry => (entry.Probability, Skill: SkillFactory.Create(entry.Skill, CreateOwner(entry.Skill.Id))))
            .Where(candidate => candidate.Skill.IsEffective(Player))
            .ToArray();
        // The choice is an index into the array, so an empty array must be caught first; null
        // tells the caller that nothing is added.
        return candidates.Length == 0
            ? null
            : candidates[GameUtils.ChooseWithProbability([.. candidates.Select(c => c.Probability)], sys.Random)].Skill;

        // The skill is the player's, but its owner is given as the food, so it acts as an item's
        // skill.
        SkillOwner CreateOwner(SkillType skillId) => new(SkillOwnerType.Item, skillId, itemMaster: food.Master);
    }
}
