using System.Collections;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

/// <summary>What an enemy leaves behind, gives up or eats.</summary>
public partial class Enemy
{
    public override void OnDied(DeathCauseType deathCauseType, bool isItemDropPromised, MainSystem sys)
    {
        base.OnDied(deathCauseType, isItemDropPromised, sys);
        if (deathCauseType is not (DeathCauseType.System or DeathCauseType.OwnerDied))
        {
            // Every death moves the countdown on, whatever the enemy has promised.
            var isCrystalPromised = sys.StepEnemyCrystalDropCountdown() | IsStatus(StatusType.PromiseCrystalDrop);
            DropItemIf(isCrystalPromised, isItemDropPromised, sys);
        }

        if (deathCauseType == DeathCauseType.System || !IsBoss || IsPseudoBoss)
        {
            sys.RemoveEnemy(this, deathCauseType);
        }
        else
        {
            sys.OnBossDied(Master);
            Visible = true;
            RemoveStatusAll();
            if (SecondFormEnemyMasterId is not null)
            {
                PlayWalk();
            }
        }

        var isKill = deathCauseType is DeathCauseType.Player or DeathCauseType.SelfDestruction
            or DeathCauseType.DestructionInvolved or DeathCauseType.Poison;
        if (isKill && !sys.IsBossRushDungeon)
        {
            sys.IncreaseEnemyKilledCount(Id);
        }
    }

    /// <summary>Drops what it has stolen, or else a crystal, an item or gold, by chance. Whether anything fell.</summary>
    public bool DropItemIf(bool isCrystalPromised, bool isItemPromised, MainSystem sys)
    {
        var stolenItem = StolenItem;
        if (stolenItem is not null)
        {
            DropToFloor(stolenItem, sys);
            SetStolenItem(null);
        }

        var hasDropped = (isCrystalPromised && DropCrystalFromProbability(isPromised: true, sys))
            || (isItemPromised && DropItemFromProbability(isPromised: true, sys));
        return stolenItem is not null
            || hasDropped
            || DropCrystalFromProbability(isPromised: false, sys)
            || DropItemFromProbability(isPromised: false, sys)
            || DropGoldFromProbability(sys);
    }

    public bool DropCrystalFromProbability(bool isPromised, MainSystem sys) => sys.DropCrystalFromProbability(Master, Loc, isPromised);

    public bool DropItemFromProbability(bool isPromised, MainSystem sys) =>
        !IsLooted && sys.DropItemFromProbability(Master, Loc, ItemDropProbabilityBonus, isPromised);

    public bool DropGoldFromProbability(MainSystem sys)
    {
        var baseValue = Master.GoldBaseValue;
        if (baseValue < 1 || !sys.IsFirePermyriad(Master.GoldDropProbability))
        {
            return false;
        }

        var isLess = sys.Random.Next(2) != 0;
        var percent = sys.Random.Next(Math.Max(0, Master.GoldCorrectionRate) + 1);
        var amount = Math.Max(1, baseValue + (int)((isLess ? -percent : percent) * baseValue / 100f));
        return sys.MasterGetter.FindGoldItemMaster() is { } master
            && DropToFloor(DungeonItemFactory.CreateWithValue(master, amount, null, ItemIdentificationType.All), sys);
    }

    /// <summary>Gives up what it has stolen, or once something of its own.</summary>
    public DungeonItem? TakeAwayStealableItem(MainSystem sys)
    {
        if (StolenItem is { } stolenItem)
        {
            SetStolenItem(null);
            return stolenItem;
        }

        var item = IsLooted ? null : sys.ChooseDropItemOrNull(Master);
        IsLooted |= item is not null;
        return item;
    }

    /// <summary>Bread wakes the fighter in some monsters.</summary>
    public IEnumerator AwakeByEatingBread(DungeonItem breadItem, MainSystem sys)
    {
        sys.MessageFormat(TermDefinition.DungeonPage.EatItemFormat, Name, breadItem.DisplayNameWithColor);
        sys.Play(SoundEffects.PlayerEating);
        if (Utils.InScreen(this, sys))
        {
            yield return ActionEat(Dir);
        }

        var skill = new Skill(SkillType.Awakening, [GetStrategyRestValue(0) ?? 0, StrategyValue1, StrategyValue2]);
        yield return new SkillAwakening(skill, new SkillOwner(SkillOwnerType.Enemy, skill.Id, Master, null, null)).Use(this, sys);
    }

    private bool DropToFloor(DungeonItem item, MainSystem sys) =>
        sys.DropItemToFloor(Loc, FieldItemFactory.CreateWithDiscovered(item, Loc, sys.IsPlayerBlindness, isChecked: false));
}
