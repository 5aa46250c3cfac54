/*
 * Plays the throw of an item and settles what becomes of it. ThrowItemInternal runs the pose,
 * flies a field item to the cell that FindFrontResult names, and then picks one ending: landing,
 * feeding, hitting or missing. Feeds skip the hit roll and have a check of their own, whose
 * outcome stays in IsHitFeed for the act's record. An ending either drops the field item at
 * FallLoc or takes it off the floor; removing the item from the bag is left to the subclass.
 */
using System.Collections;
using System.Numerics;
using Pelvane.Gloamvale.ResourceModel;
using PvCommon.Audio;

namespace InGame;

/// <summary>Throws anything but an arrow along the line that the player faces.</summary>
public abstract class ActPlayerThrowItemBase(
    Player player, DungeonItem item, FindFrontResult findFrontResult, bool isHitFeedInReplay)
    : ActPlayerBase(player)
{
    /// <summary>
    /// The item leaves the hand at this frame of the pose, and the flight begins.
    /// </summary>
    private const int ThrowFrame = 7;
    private const int RestoreFrame = 16;

    public DungeonItem Item { get; } = item;

    /// <summary>
    /// Handed in at construction and not searched for again, so the target and the landing cell are
    /// already fixed when the pose begins.
    /// </summary>
    public FindFrontResult FindFrontResult { get; } = findFrontResult;

    /// <summary>Whether a feed took effect on its target, which a replay repeats.</summary>
    public bool IsHitFeed { get; private set; }

    protected IEnumerator ThrowItemInternal(MainSystem sys)
    {
        sys.Play(SoundEffects.PlayerThrow);
        Player.RemoveEquipmentIf(Item);
        sys.Msg.ThrowItem(Item);
        Player.PlayThrow(Player.Dir);
        yield return Player.WaitAnimation(ThrowFrame);

        // Loc.Zero is only provisional: Fly sets the real position before its first yield.
        var fieldItem = FieldItemFactory.CreateWithDiscovered(Item, Loc.Zero, Player.IsBlindness, isChecked: false);
        fieldItem.BringToFront();
        sys.AddFieldItem(fieldItem);
        yield return sys.Parallel(Fly(fieldItem), Player.RestoreWalkAnimation(RestoreFrame));
        fieldItem.ResetZOrder();

        // The order of the arms matters: a feed is taken out before the hit roll, so it uses none,
        // and the last arm gets the targets that the roll turned down.
        yield return FindFrontResult.Target switch
        {
            null => Land(fieldItem, sys),
            { } target when Item.IsFeed => Feed(target, fieldItem, sys),
            { } target when sys.IsFire(sys.DungeonSettingMaster.PlayerItemHitProbability) => HitTarget(target, fieldItem, sys),
            { } target => Miss(target, fieldItem, SoundEffects.PlayerThrowItemMiss, sys),
        };
    }

    private static bool CanApplyFeedItem(CharacterBase target, DungeonItem feedItem, MainSystem sys)
    {
        if (!sys.CanCaptureEnemyDungeon
            || sys.IsTamedEnemy(target)
            || target.HasAbility(AbilityType.NoEffectEnemyCaptureSuccessRateUp))
        {
            return false;
        }

        // The promise outranks the raised rate: a target that has the promise refuses both feeds,
        // while one that has just the raised rate still accepts the promise. A feed with any other
        // skill passes.
        return feedItem.SkillId switch
        {
            SkillType.EnemyCaptureSuccessPromise => !target.IsStatus(StatusType.EnemyCaptureSuccessPromise),
            SkillType.EnemyCaptureSuccessRateUp =>
                !target.IsStatusAny(StatusType.EnemyCaptureSuccessRateUp, StatusType.EnemyCaptureSuccessPromise),
            _ => true,
        };
    }

    private IEnumerator Fly(FieldItemContentModel fieldItem)
    {
        var step = Player.Dir.Delta();
        var reach = Config.ActualMapChipSize / 3;
        // The item starts a third of a cell ahead of the player. Rows grow downwards but y grows
        // upwards, hence the minus: a step of Row 1 shifts the start by -reach.
        var src = Player.ActualPosition + new Vector3(step.Col * reach, -step.Row * reach, 0);
        // How far the player is drawn from the cell's own position. Added to the landing cell as
        // well, it keeps the flight parallel to the line of cells.
        var footing = Player.ActualPosition - Player.Loc.ToPosition();
        var dst = Utils.ClampInScreen(src, FindFrontResult.FallLoc.ToPosition() + footing);
        // Time follows from distance, so near and far throws fly equally fast. With no distance
        // the loop is skipped and the item stays at src.
        var duration = Utils.Distance2D(src, dst) / Config.GetItemThrowSpeed(Player.Dir.IsDiagonal());
        fieldItem.Position = src;
        for (var elapsed = 0f; elapsed < duration;)
        {
            yield return null;
            elapsed += Time.DeltaTime;
            fieldItem.Position = Utils.Lerp(src, dst, elapsed / duration, src.Z);
        }
    }

    private IEnumerator Land(FieldItemContentModel fieldItem, MainSystem sys)
    {
        // The item was created unchecked; a throw that meets nobody marks it as checked, whereas
        // Miss leaves the flag alone.
        fieldItem.IsChecked = true;
        sys.DropItemToFloor(FindFrontResult.FallLoc, fieldItem);
        yield break;
    }

    private IEnumerator Miss(CharacterBase target, FieldItemContentModel fieldItem, IPlayList sound, MainSystem sys)
    {
        sys.DropItemToFloor(FindFrontResult.FallLoc, fieldItem);
        sys.Play(sound);
        target.ShowDodge(Player);
        yield return EffectAnim.PopupMiss(target);
    }

    private IEnumerator Feed(CharacterBase target, FieldItemContentModel fieldItem, MainSystem sys)
    {
        // What was tamed since the replay was recorded must not change it.
        IsHitFeed = sys.IsReplaying ? isHitFeedInReplay : CanApplyFeedItem(target, Item, sys);
        if (IsHitFeed)
        {
            sys.RemoveFieldItem(fieldItem);
            yield return Item.Hit(Player, target, sys);
        }
        else if (target.HasAbility(AbilityType.NoEffectEnemyCaptureSuccessRateUp))
        {
            sys.DropItemToFloor(FindFrontResult.FallLoc, fieldItem);
            yield return Proc.EffectPopupResist(target, sys, isShowLogMessage: true);
        }
        else
        {
            // Left for this branch are a tamed target, a dungeon without capture, an effect
            // already in place, or a replay that recorded a refusal. Only the tamed one gets a
            // message of its own.
            sys.MessageFormat(
                sys.IsTamedEnemy(target) ? TermDefinition.DungeonPage.IsFriendAlreadyFormat : TermDefinition.DungeonPage.Skill_Resist, target.Name);
            yield return Miss(target, fieldItem, SoundEffects.EnemyAttackMiss, sys);
        }
    }

    private IEnumerator HitTarget(CharacterBase target, FieldItemContentModel fieldItem, MainSystem sys)
    {
        // The field item goes before any effect plays, since an item that hits is not dropped.
        sys.RemoveFieldItem(fieldItem);
        switch (Item.Type)
        {
            case ItemCategoryType.Food or ItemCategoryType.Magic or ItemCategoryType.Accessory:
                yield return Hurt(target, 1, sys);
                yield break;
            // Gear without a skill does calculated damage; gear with one falls to the next case,
            // where its skill acts instead.
            case ItemCategoryType.Weapon or ItemCategoryType.Shield when !Item.HasAnySkill:
                var damage = DamageCalculator.CalcEnemyEquipItemHitDamage(Player, Item, target, sys.Random);
                // A metal body caps the damage at 1: 12 becomes 1, while 0 stays 0.
                yield return Hurt(target, Utils.IsMetalBody(target) ? Math.Min(1, damage) : damage, sys);
                yield break;
            case ItemCategoryType.Weapon or ItemCategoryType.Shield:
                yield return Item.Hit(Player, target, sys);
                yield break;
            case ItemCategoryType.Wand:
                sys.Play(SoundEffects.EnemyStatusSkillAttackHit);
                yield return SSEffect.HitMagic(target.ActualPosition);
                break;
            case ItemCategoryType.Potion:
                sys.Play(SoundEffects.EffectHitPotion);
                yield return SSEffect.HitPotion(target.ActualPosition);
                break;
        }

        // Wands, potions and categories without a case above arrive here; the other cases have
        // already ended the iterator.
        Player.ClearSealing(Item.Type.ToSealType());
        if (Item.IsUnidentified)
        {
            RevealUnidentifiedItem(Item, ItemIdentificationState.IdentifiedDirectly, null, sys);
        }

        yield return Item.Hit(Player, target, sys);
    }

    /// <summary>
    /// This is no iterator itself, so the sound and the message come at the call, before the caller
    /// yields the routine that is returned.
    /// </summary>
    private IEnumerator Hurt(CharacterBase target, int damage, MainSystem sys)
    {
        sys.PlaySeDamage(target, isCritical: false);
        sys.Msg.Damage(target, damage);
        return Proc.DamageByItemThrowing(Player, target, damage, Item.MasterId, sys);
    }
}
