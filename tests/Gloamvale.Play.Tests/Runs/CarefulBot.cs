using InGame;
using Pelvane.Gloamvale;

namespace Gloamvale.Play.Tests.Runs;

/// <summary>Plays with plain, careful habits: it wears the best, eats and drinks in time, rests when hurt, and leaves nothing lying about.</summary>
internal sealed class CarefulBot(MainSystem sys, int seed)
{
    // The wind takes away whoever stays much longer.
    private const int MostFloorTurns = 900;

    private readonly Bot _bot = new(sys, seed);

    private Player Player => sys.Player;

    /// <summary>Chooses what to do, whenever the run waits for it.</summary>
    public void Act()
    {
        if (sys.GameState != GameState.WaitInput)
        {
            return;
        }

        var foes = sys.GetEnemies().Where(enemy => enemy is not Npc && Player.Loc.ChebyshevDistance(enemy.Loc) <= 6
            && sys.Floor.IsSameRoom(Player.Loc, enemy.Loc) && !enemy.IsStatusAny(StatusType.LightSleep, StatusType.Sleep)).ToArray();
        var front = Dirs.All.Where(dir => Player.IsReachAttack(dir, sys.Floor) && sys.FindEnemy(Player.Loc.Forward(dir)) is not (null or Npc))
            .OrderBy(dir => sys.FindEnemy(Player.Loc.Forward(dir))!.Hp).Cast<Dir?>().FirstOrDefault();
        if (Use(FindUseful(front is not null || foes.Length > 0)))
        {
            return;
        }

        if (front is { } dir)
        {
            Fight(dir);
        }
        else if (!Shoot(foes))
        {
            Walk(foes.Length > 0);
        }

        if (sys.GameState == GameState.WaitInput)
        {
            sys.ExecutePlayerAttack();
        }
    }

    /// <summary>What helps in this moment, the surest first.</summary>
    private DungeonItem? FindUseful(bool isInDanger)
    {
        var isHurt = Player.Hp * 100 < Player.MaxHp * 45;
        return Find(item => item.IsFood && item.SkillId is SkillType.Bread or SkillType.MoldyBread or SkillType.RecoverPower, Player.Satiety < 25)
            ?? Find(item => item.IsFood, Player.Satiety == 0)
            ?? Find(item => item.SkillId is SkillType.CureHp && !item.IsUnidentified, isHurt && isInDanger)
            ?? Find(item => item.IsCrystal, isHurt && isInDanger)
            ?? Find(item => item.SkillId is SkillType.SimpleCureHp or SkillType.CureHpAndHunger, isHurt && isInDanger)
            ?? Find(item => item.IsPotion && !item.HasSkill(SkillType.Revive), isHurt && isInDanger)
            ?? Find(IsBetterEquipment, !isInDanger)
            // Reading is how one learns what a scroll is.
            ?? Find(item => item.IsMagic && !item.HasSkill(SkillType.EscapeDungeon), !isInDanger)
            ?? Find(item => item.SkillId is SkillType.LevelUp or SkillType.MaxHpUp or SkillType.MaxPowerUp or SkillType.MaxSatietyUp, !isInDanger);

        DungeonItem? Find(Func<DungeonItem, bool> isRight, bool isTime) =>
            isTime ? Player.Items.Concat(Player.Crystals).FirstOrDefault(item => item.SkillExecuteType == SkillExecuteType.Normal && isRight(item)) : null;
    }

    private bool IsBetterEquipment(DungeonItem item) =>
        item.Type is ItemCategoryType.Weapon or ItemCategoryType.Shield or ItemCategoryType.Accessory or ItemCategoryType.Arrow
        && (Player.GetEquipment(item.Type) is not { } worn
            || (!worn.IsCursed && !item.IsArrow && !item.IsAccessory && item.Strength + item.Value > worn.Strength + worn.Value));

    private bool IsJunk(DungeonItem item) =>
        item.CanEquip ? !IsBetterEquipment(item) : item.Type == ItemCategoryType.Feed || item is { IsWand: true, Value: 0 };

    private bool Use(DungeonItem? item)
    {
        if (item is null)
        {
            return false;
        }

        sys.ExecutePlayerUseItem(item, null);
        return sys.GameState != GameState.WaitInput;
    }

    /// <summary>Strikes, or waves whatever wand there is at somebody who is too much for it.</summary>
    private void Fight(Dir dir)
    {
        Player.UpdateDir(dir);
        var foe = sys.FindEnemy(Player.Loc.Forward(dir))!;
        if (!(Player.Hp * 100 < Player.MaxHp * 60 && foe.Hp > foe.MaxHp / 3 && Use(Player.Items.FirstOrDefault(item => item is { IsWand: true, Value: > 0 }))))
        {
            sys.ExecutePlayerAttack();
        }
    }

    private bool Shoot(Enemy[] foes)
    {
        if (!Player.IsEquipArrow() || Array.Find(foes, foe => Player.Loc.IsLine(foe.Loc)) is not { } target)
        {
            return false;
        }

        Player.UpdateDir(Player.Loc.Toward(target.Loc));
        sys.ExecutePlayerShoot();
        return true;
    }

    /// <summary>Makes room and rests first if it must, then gathers what lies here, then goes down.</summary>
    private void Walk(bool isInDanger)
    {
        var hasTime = sys.FloorTurnCount < MostFloorTurns;
        if (!isInDanger && Player.BaggageIsFull && Player.Items.FirstOrDefault(item => IsJunk(item) && !item.IsCursed && !Player.EquippedItems().Contains(item)) is { } junk)
        {
            sys.ExecutePlayerThrowItem(junk, false);
            return;
        }

        if (!isInDanger && hasTime && Player.Hp * 100 < Player.MaxHp * 70 && Player.Satiety > 20)
        {
            sys.ExecutePlayerStepping();
            return;
        }

        var way = (hasTime && !Player.BaggageIsFull ? FindWay(loc => sys.FindFieldItem(loc) is { } found && !IsJunk(found.Item)) : null)
            // A boss keeps the stairs.
            ?? (sys.GetEnemies().FirstOrDefault(enemy => enemy.IsBoss) is { } boss ? FindWay(boss.IsNeighbor) : FindWay(loc => loc == sys.Floor.StairsLoc))
            // Whoever bars the way has to be spoken to.
            ?? FindWay(loc => sys.GetEnemies().Any(enemy => enemy.IsNeighbor(loc)));
        if (way is { } dir)
        {
            sys.ExecutePlayerMove(dir, false, false);
        }
        else
        {
            _bot.Act();
        }
    }

    private Dir? FindWay(Func<Loc, bool> isGoal) =>
        _bot.FindWay(isGoal, loc => sys.FindFieldTrap(loc) is { Visible: true }) ?? _bot.FindWay(isGoal);
}
