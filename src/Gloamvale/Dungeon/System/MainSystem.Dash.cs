using Pelvane.Gloamvale;

namespace InGame;

/// <content>Running: along passages, or by itself to what lies ahead; and what makes it stop.</content>
public sealed partial class MainSystem
{
    private bool _isStopDash;
    private bool _isAIDashNavigating;
    private int _prevTurnPlayerHp;

    private AIDashNavigator AIDashNavigator =>
        field ??= new AIDashNavigator(_pathFinder, Player, () => _floor, _fieldItems, _fieldTraps, _enemies);

    private void ToggleDashButton(bool isDashMode)
    {
        if (KeyPad.DashIcons is [var off, var on, ..])
        {
            off.Object.ActiveSelf = !isDashMode;
            on.Object.ActiveSelf = isDashMode;
        }
    }

    /// <summary>The choice holds for the next run too.</summary>
    private void SetupAutoDashMode(bool aiDashEnable, Dungeon dungeon)
    {
        KeyPad.AutoDashInvalid = dungeon.IsPuzzle;
        KeyPad.IsAIDashMode = aiDashEnable && !KeyPad.AutoDashInvalid;
        if (!KeyPad.AutoDashInvalid)
        {
            OptionModel.DefaultIsAutoDash = KeyPad.IsAIDashMode;
        }
    }

    /// <summary>Goes on with a run that steers itself; false when there is none, or when it has just ended.</summary>
    private bool TryAIDashNavigate()
    {
        var isHurt = Player.Hp < _prevTurnPlayerHp;
        _prevTurnPlayerHp = Player.Hp;
        if (!_isAIDashNavigating)
        {
            return false;
        }

        if (!isHurt && !IsStopDash(isAIDash: true))
        {
            if (AIDashNavigator.IsNavigating && AIDashNavigator.Navigate(null) is { } step)
            {
                ExecutePlayerMove(step.Dir, isAIDash: true, step.IsArrival);
                return true;
            }

            if (IsPassageCell(Player.Loc) && GetAIDashDirForPassage(Player.Dir) is { } dir)
            {
                ExecutePlayerMove(dir, isAIDash: true, isStopDashAfterMove: false);
                return true;
            }
        }

        StopAIDash();
        return false;
    }

    private void StopAIDash()
    {
        _isAIDashNavigating = false;
        AIDashNavigator.Clear();
        _adjacentEnemyChecker.ClearPrev();
        var dir = _adjacentEnemyChecker.Update(Player, _enemies, _floor);
        if (dir != Player.Dir)
        {
            Player.PlayWalk(dir);
        }
    }

    private Dir GetAIDashDir(Dir inputDir, out bool isAIDash, out bool isStopDashAfterMove)
    {
        isStopDashAfterMove = false;
        Dir? dir = null;
        if (IsPassageCell(Player.Loc) || (CanPlayerAdvance(inputDir) && IsPassageCell(Player.Loc.Forward(inputDir))))
        {
            dir = GetAIDashDirForPassage(inputDir);
        }
        else if (_floor.IsRoomCell(Player.Loc) && AIDashNavigator.Navigate(inputDir) is { } step)
        {
            dir = step.Dir;
            isStopDashAfterMove = step.IsArrival;
        }

        isAIDash = dir is not null;
        _isAIDashNavigating |= isAIDash;
        return dir ?? inputDir;
    }

    /// <summary>Follows a passage's bends while a direction is held.</summary>
    private Dir GetAutoDashDirForPassage(Dir dir)
    {
        var front = Player.Dir;
        if (CanPlayerAdvance(dir) || !(CanPlayerAdvance(front) || CanPlayerAdvance(front.Opposite())))
        {
            return dir;
        }

        return new[] { front, front.Right(), front.Left() }.Where(CanPlayerAdvance).FirstOrDefault(front);
    }

    /// <summary>The only way on, if there is but one.</summary>
    private Dir? GetAIDashDirForPassage(Dir dir)
    {
        if (CanPlayerAdvance(dir))
        {
            return dir;
        }

        return Array.FindAll(dir.Forwards5(), CanPlayerAdvance) is [var only] ? only : null;
    }

    private bool CanPlayerAdvance(Dir dir) => _floor.CanAdvance(Player.Loc, dir, canMoveWater: false);

    private bool IsStopDash(bool isAIDash) =>
        _isStopDash
        || Player.Satiety == 0
        || Player.IsStatus(StatusType.Confusion)
        || FindFieldItem(Player.Loc) is { } fieldItem && !Player.CanAddItem(fieldItem.Item)
        || Array.Exists(Player.Dir.Forwards5(), dir => IsWorthStopping(Player.Loc.Forward(dir), isAIDash))
        || (!Player.Dir.IsDiagonal() && IsAtDoor(isAIDash))
        || _floor.GetNumberOfPassages(Player.Loc) > 2;

    private bool IsWorthStopping(Loc loc, bool isAIDash) =>
        ExistsEnemy(loc)
        || (!isAIDash && (FindFieldItem(loc) is not null || FindFieldTrap(loc) is { Visible: true } || loc == _floor.StairsLoc));

    private bool IsAtDoor(bool isAIDash)
    {
        var loc = Player.Loc;
        var isInRoom = _floor.IsRoomCell(loc);
        var isInPassage = IsPassageCell(loc);
        Loc[] cross = [loc.Forward(Player.Dir), loc.Right(Player.Dir), loc.Left(Player.Dir)];
        if (Array.Exists(cross, cell => (!isAIDash && isInPassage && _floor.IsRoomCell(cell)) || (isInRoom && IsPassageCell(cell))))
        {
            return true;
        }

        var back = loc.Backward(Player.Dir);
        return isAIDash
            && ((isInRoom && IsPassageCell(back)) || (isInPassage && _floor.IsRoomCell(back) && ExistsEnemy(back)));
    }
}
