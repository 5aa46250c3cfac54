using System.Collections;
using InGame.FloorBuilder;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

/// <content>Enemies that come while a floor is played.</content>
public sealed partial class MainSystem
{
    private const int PopupTries = 6;
    private const int PopupMinRowDistance = 6;
    private const int PopupMinColDistance = 5;
    private const int TransformationTries = 20;
    private const float DivisionDuration = 0.25f;

    public Enemy? CreateEnemyOrNull(int enemyId, Loc loc, Dir dir, bool isActImmediately) =>
        MasterGetter.FindEnemyMaster(enemyId) is { } master ? CreateEnemy(master, loc, dir, isActImmediately) : null;

    public Enemy CreateEnemy(EnemyMaster master, Loc loc, Dir dir, bool isActImmediately)
    {
        var enemy = EnemyFactory.Create(master, loc, DungeonSettingMaster);
        enemy.UpdateLoc(loc);
        if (isActImmediately)
        {
            enemy.OnTurnStart();
        }

        enemy.PlayWalk(dir);
        AddEnemy(enemy);
        ShowGhostIfSeen(enemy);
        return enemy;
    }

    /// <summary>Like <see cref="CreateEnemyOrNull"/>; the newcomer shows at once where the player sees it.</summary>
    public Enemy? PlaceEnemy(int enemyId, Loc loc, Dir dir, bool isActImmediately)
    {
        var enemy = CreateEnemyOrNull(enemyId, loc, dir, isActImmediately);
        if (enemy is not null && _floor.IsSpotlight)
        {
            UpdateEnemyVisible();
        }

        return enemy;
    }

    /// <param name="nenemies">How many.</param>
    /// <param name="summonType">1 summons from all ordinary species, anything else from the floor's own.</param>
    public int[] PickUpSummonEnemyIds(int nenemies, int summonType)
    {
        if (summonType != 1)
        {
            return _popupEnemyManager.PickUpPopupEnemyIds(nenemies, Random);
        }

        var candidates = MasterGetter.FilterEnemyMaster(master => !master.IsBoss && !master.IsQuad);
        return candidates.Length == 0 ? [] : [.. Extensions.RepeatFunc(nenemies, () => candidates.Choose(Random).Id)];
    }

    public int? PickUpEnemyTransformationId(Predicate<EnemyMaster> isExclude, bool onlyFloorPopup)
    {
        var candidates = onlyFloorPopup ? null : CollectTransformationCandidates();
        if (candidates is [])
        {
            return null;
        }

        for (var i = 0; i < TransformationTries; i++)
        {
            var master = candidates is null ? PickUpFloorPopupEnemyOrNull() : candidates.Choose(Random);
            if (master is not null && !isExclude(master))
            {
                return master.Id;
            }
        }

        return null;
    }

    public IEnumerator DivideEnemy(Enemy originalEnemy, int cloneEnemyMasterId, Loc to, bool isActImmediately)
    {
        if (MasterGetter.FindEnemyMaster(cloneEnemyMasterId) is not { } master)
        {
            yield break;
        }

        MessageFormat(TermDefinition.DungeonPage.DivideEnemyMessageFormat, originalEnemy.Name);
        this.Play(SoundEffects.EnemyDivide);
        yield return Parallel(
            SSEffect.Smoke(originalEnemy.ActualPosition),
            DivideEnemyInternal(originalEnemy, master, originalEnemy.Dir, to, isActImmediately));
    }

    private IEnumerator DivideEnemyInternal(
        Enemy originalEnemy, EnemyMaster cloneEnemyMaster, Dir enemyDir, Loc to, bool isActImmediately)
    {
        var clone = CreateEnemy(cloneEnemyMaster, to, enemyDir, isActImmediately);
        clone.StopAnimation();
        if (!IsVisibleFromPlayer(to, Player.Loc))
        {
            clone.Visible = false;
        }

        var from = originalEnemy.Loc;
        var depth = from.Row == to.Row
            ? from.ToPosition().Z + SSCharacter.GetThresholdZ()
            : SSCharacter.GetMovingPositionZ(from, to);
        yield return CAction.Lerp(
            DivisionDuration,
            originalEnemy.IsQuad ? originalEnemy.ActualPosition : originalEnemy.Position,
            to.ToPosition(),
            position => clone.Position = Utils.SubstituteZ(position, depth));
        clone.UpdateLoc(to);
        clone.PlayWalk();
    }

    /// <summary>Lets an enemy appear out of the player's sight, when its turn has come.</summary>
    private bool PopupEnemyIfNeeded()
    {
        if (IsSuppressPopupEnemy
            || _enemies.Count >= DungeonSettingMaster.EnemyPopupCountThreshold
            || GetPlaceableEnemyRemainCount() == 0
            || FloorTurnCount <= 0
            || FloorTurnCount % _popupEnemyManager.EnemyPopupTurns != 0
            || !IsElapseTurn()
            || StockPopupEnemyOrNull() is not { } enemy)
        {
            return false;
        }

        for (var i = 0; i < PopupTries; i++)
        {
            var room = _floor.Rooms.Choose(Random);
            if ((_floor.Rooms.Length > 1 && room.IsInside(Player.Loc)) || room is { IsEnemyHouse: true, IsEntered: false })
            {
                continue;
            }

            for (var j = 0; j < PopupTries; j++)
            {
                var loc = room.RandomRoomCellLoc(Random);
                if (CanPopup(loc, room) && TryPopup(enemy, loc))
                {
                    return true;
                }
            }
        }

        enemy.Dispose();
        return false;
    }

    private Enemy? StockPopupEnemyOrNull()
    {
        if (_dungeon.GuardianEventManager.GuardianEnemyMasterId is not { } guardianId)
        {
            _popupEnemyManager.StockPopupEnemy(Masters.Enemys, Random, DungeonSettingMaster);
        }
        else if (MasterGetter.FindEnemyMaster(guardianId) is { } guardian)
        {
            _popupEnemyManager.StockPopupEnemy(guardian, DungeonSettingMaster);
        }

        return _popupEnemyManager.EnemyStockCount > 0 ? _popupEnemyManager.PopEnemy() : null;
    }

    private bool CanPopup(Loc loc, Room room) =>
        CanPlaceCharacter(loc, disallowWaterCell: true)
        && !room.IsInnerEntrance(loc)
        && Math.Abs(loc.Row - Player.Loc.Row) >= PopupMinRowDistance
        && Math.Abs(loc.Col - Player.Loc.Col) >= PopupMinColDistance;

    private bool TryPopup(Enemy enemy, Loc loc)
    {
        if (enemy.IsMimic)
        {
            return TryPopupMimic(enemy, loc);
        }

        AddEnemy(enemy);
        enemy.UpdateLoc(loc);
        enemy.PlayWalk(Dir.S);
        if (enemy.StrategyType == StrategyType.Sleep)
        {
            enemy.ForceApplyStatus(StatusType.Sleep, Status.MaximumEffectiveTurns);
        }
        else if (IsFire(enemy.PopupLightSleepProbability))
        {
            enemy.ApplyStatus(StatusType.LightSleep);
        }

        ShowGhostIfSeen(enemy);
        UpdateEnemyVisible();
        return true;
    }

    /// <summary>A mimic lies there as an item.</summary>
    private bool TryPopupMimic(Enemy enemy, Loc loc)
    {
        if (!CanPlaceItem(loc)
            || MasterGetter.RandomChooseItemMasterForMimic(Random) is not { } disguise
            || new FloorItemCreator(MasterGetter, _dungeon).CreateMimicOrNull(disguise.Id, enemy.Id, loc, Random) is not { } fieldItem)
        {
            return false;
        }

        IdentifyIfKnown(fieldItem.Item);
        AddFieldItem(fieldItem);
        UpdateFieldItemVisible();
        enemy.Dispose();
        return true;
    }

    private void ShowGhostIfSeen(Enemy enemy)
    {
        if (enemy.IsGhostFamily && Player.IsVisibleGhost)
        {
            enemy.SetAlpha(1);
        }
    }

    private EnemyMaster? PickUpFloorPopupEnemyOrNull() =>
        _popupEnemyManager.PickUpPopupEnemyIds(1, Random) is [var id] ? MasterGetter.FindEnemyMaster(id) : null;

    private EnemyMaster[] CollectTransformationCandidates() =>
    [
        .. MasterGetter.CollectFloorEnemyMasters(GetFloorIds()).Select(row => row.EnemyMaster)
            .Concat(DungeonSettingMaster.ExtraEnemyMaster ?? [])
            .CollectNotNull()
            .DistinctBy(master => master.Id),
    ];
}
