using System.Numerics;

namespace InGame;

/// <content>What the player sees: the room he is in and its rim, or the cells around him.</content>
public sealed partial class MainSystem
{
    private const int ScreenReachCols = 4;
    private const int RoomReach = 5;
    private const int PassageReach = 1;

    private static readonly StatusType[] SightStatusTypes = [StatusType.Blindness, StatusType.Eyewash, StatusType.RevealEnemy];

    private StatusType SightStatuses => Array.FindAll(SightStatusTypes, Player.IsStatus).Aggregate(StatusType.None, (all, type) => all | type);

    /// <param name="room">The room that the player is in or enters; none in a passage.</param>
    /// <param name="playerLoc">Where he is, or is about to be.</param>
    public void UpdateEnemyVisible(Room? room, Loc playerLoc)
    {
        var isBlind = IsPlayerBlindness;
        var isRevealed = Player.IsStatus(StatusType.RevealEnemy);
        foreach (var enemy in _enemies)
        {
            enemy.Visible = !isBlind && (isRevealed || IsInSight(enemy.NextLoc, room, playerLoc));
        }

        UpdateEnemyIcon();
    }

    public void UpdateEnemyVisible() => UpdateEnemyVisible(FindRoom(Player.Loc), Player.Loc);

    public bool IsVisibleFromPlayer(Loc targetLoc, Loc playerLoc) =>
        !IsPlayerBlindness && (Player.IsStatus(StatusType.RevealEnemy) || IsInSight(targetLoc, FindRoom(playerLoc), playerLoc));

    public void UpdateFieldItemVisible()
    {
        foreach (var item in _fieldItems)
        {
            item.Visible = !IsPlayerBlindness && (item.IsDiscovered || Player.IsStatus(StatusType.RevealItem));
        }

        _mapView?.MiniMap.UpdateItemIcon(_fieldItems);
    }

    public void UpdateFieldTrapVisible()
    {
        foreach (var trap in _fieldTraps)
        {
            trap.Visible = !IsPlayerBlindness && (trap.IsDiscovered || Player.IsStatus(StatusType.Eyewash));
        }

        _mapView?.MiniMap.UpdateTrapIcon(_fieldTraps);
    }

    /// <summary>Whether a step is too far away to be worth its walk.</summary>
    public bool CanSkipEnemyMoveAnimation(Loc enemyFromLoc, Loc enemyToLoc, Loc playerLoc)
    {
        var reach = Player.IsStatus(StatusType.RevealEnemy) || FindRoom(playerLoc) is not null ? RoomReach : PassageReach;
        return enemyFromLoc.ChebyshevDistance(playerLoc) > reach && enemyToLoc.ChebyshevDistance(playerLoc) > reach;
    }

    public bool InScreen(Enemy enemy) => Array.Exists(
        enemy.Locs,
        loc => Math.Abs(loc.Col - Player.Loc.Col) <= ScreenReachCols && Math.Abs(loc.Row - Player.Loc.Row) <= Config.ViewRows / 2 + 1);

    /// <summary>Whether the player sees a monster, a thing, a trap or the stairs in a part of the page.</summary>
    public bool SeesAnythingIn(Rect place)
    {
        if (Camera.Main is not { } camera || _mapView is null)
        {
            return false;
        }

        // A monster reaches into the cell above its own, and so does the crystal at the end of a dungeon.
        var chip = new Vector2(Config.ActualMapChipSize);
        var seesGhosts = Player.IsStatus(StatusType.Eyewash) || Player.IsStatus(StatusType.RevealEnemy);
        return _enemies.Exists(enemy => enemy.Visible && (seesGhosts || !enemy.IsGhostFamily) && Array.Exists(enemy.Locs, loc => IsIn(loc, 1)))
            || _fieldItems.Any(item => item.Visible && IsIn(item.Loc, 0.4f))
            || _fieldTraps.Exists(trap => trap.Visible && IsIn(trap.Loc, 0.4f))
            || (_floor.IsStairsVisible && _floor.Map.IsVisited(_floor.Map.StairsLoc) && IsIn(_floor.Map.StairsLoc, IsBottomFloor ? 1 : 0.4f));

        bool IsIn(Loc loc, float height)
        {
            var middle = Canvas.FromWindow(camera.ToScreen(loc.ToPosition().AsVector2()));
            return place.Overlaps(Rect.FromCorners(middle - 0.4f * chip, middle + chip * new Vector2(0.4f, height)));
        }
    }

    public void UpdateSpotlight(Loc loc) => _mapView?.UpdateSpotlight(loc, IsPlayerBlindness, isBright: false);

    public void UpdatePassageSpotlightPosition(Vector3 position) => _mapView?.UpdatePassageSpotlightPosition(position);

    public void UpdateMinimap() => _mapView?.MiniMap.UpdateIconAll(Player.Loc, SightStatuses, _enemies, _fieldItems);

    public void ShowMinimap() => _mapView?.MiniMap.Show();

    public void HideMinimap() => _mapView?.MiniMap.Hide();

    public void RevealMinimap() => _floor.RevealMinimap();

    public void ForgetMinimap()
    {
        _floor.Map.MappingModel.Clear();
        _fieldTraps.ForEach(trap => trap.ResetDiscovered());
        foreach (var item in _fieldItems)
        {
            item.ResetDiscovered();
        }

        LookAround();
        UpdateFieldItemVisible();
        UpdateFieldTrapVisible();
    }

    public void RevealFloorItemAll()
    {
        Player.ForceApplyStatus(StatusType.RevealItem, Status.MaximumEffectiveTurns);
        UpdateFieldItemVisible();
    }

    public void RevealFloorEnemyAll()
    {
        Player.ForceApplyStatus(StatusType.RevealEnemy, Status.MaximumEffectiveTurns);
        if (!IsPlayerBlindness)
        {
            _enemies.ForEach(enemy => enemy.Visible = true);
        }

        UpdateEnemyIcon();
    }

    private static bool IsInSight(Loc loc, Room? room, Loc playerLoc) =>
        room is null ? loc.IsNeighbor(playerLoc) : room.IsInsideIncludingOutside(loc);

    private void UpdateEnemyIcon() => _mapView?.MiniMap.UpdateEnemyIcon(_enemies, SightStatuses);

    /// <summary>Discovers what lies around the player and draws it on the map.</summary>
    private void LookAround()
    {
        if (FindRoom(Player.Loc) is { } room)
        {
            DiscoverItems(room.IsInside);
            _floor.Map.MappingModel.VisitRoom(room, IsPlayerBlindness);
        }
        else
        {
            DiscoverItems(Player.Loc.IsNeighbor);
            _floor.Map.MappingModel.VisitPassage(Player.Loc, IsPlayerBlindness);
        }
    }

    private void DiscoverItems(Predicate<Loc> isSeen)
    {
        if (IsPlayerBlindness)
        {
            return;
        }

        foreach (var item in _fieldItems)
        {
            if (isSeen(item.Loc))
            {
                item.OnDiscovered(isPlayerBlind: false);
            }
        }
    }
}
