namespace InGame;

/// <summary>Single steps.</summary>
public sealed partial class Strategy
{
    /// <summary>The direction in which the monster has come to the cell.</summary>
    private static Dir GetWalkingDir(Enemy enemy, Loc enemyLoc) =>
        enemyLoc == enemy.Loc ? enemy.Dir : enemy.Loc.Toward(enemyLoc);

    private bool TryMoveTo(Enemy enemy, Loc enemyLoc, Loc to) =>
        !enemy.IsStatus(StatusType.Shadowbind)
        && _floor.CanAdvance(enemyLoc, to, enemy.CanMoveWater)
        && !_cmap.IsOccupied(to)
        && !IsClosedEnemyHouse(enemyLoc, to)
        && MoveTo(enemy, enemyLoc, to);

    private bool TryMoveQuadDir(Enemy enemy, Loc enemyLoc, Dir front) =>
        !enemy.IsStatus(StatusType.Shadowbind)
        && _floor.CanAdvanceQuad(enemyLoc, front, enemy.CanMoveWater)
        && _cmap.CanOccupyQuad(enemyLoc.Forward(front), enemy)
        && MoveTo(enemy, enemyLoc, enemyLoc.Forward(front));

    private bool TryMoveDir(Enemy enemy, Loc enemyLoc, Dir front) => enemy.IsQuad
        ? TryMoveQuadDir(enemy, enemyLoc, front)
        : TryMoveTo(enemy, enemyLoc, enemyLoc.Forward(front));

    private bool TryMoveToAny(Enemy enemy, Loc enemyLoc, IEnumerable<Loc> locs)
    {
        foreach (var loc in locs)
        {
            if (TryMoveTo(enemy, enemyLoc, loc))
            {
                return true;
            }
        }

        return false;
    }

    private bool TryMoveAnyDir(Enemy enemy, Loc enemyLoc, Dir[] dirs) =>
        Array.Exists(dirs, dir => TryMoveDir(enemy, enemyLoc, dir));

    /// <summary>Goes on, bends as little as possible, and turns back only in a dead end.</summary>
    private bool TryAdvance(Enemy enemy, Loc enemyLoc)
    {
        var dir = GetWalkingDir(enemy, enemyLoc);
        return TryMoveAnyDir(enemy, enemyLoc, [.. dir.Forwards5(), dir.Opposite()]);
    }

    /// <summary>The cells ahead, beginning with the one nearest to the destination.</summary>
    private static IEnumerable<Loc> Approach(Loc fm, Loc to) => fm.Forwards5(fm.Toward(to)).OrderBy(to.SquareDistance);

    private bool TryApproach(Enemy enemy, Loc enemyLoc, Loc dest) => TryMoveToAny(enemy, enemyLoc, Approach(enemyLoc, dest));

    /// <summary>Nobody goes into a house of monsters before the player has opened it.</summary>
    private bool IsClosedEnemyHouse(Loc enemyLoc, Loc to) =>
        _floor.IsPassageCell(enemyLoc) && _floor.FindRoom(to) is { IsEnemyHouse: true, IsEntered: false };

    private bool MoveTo(Enemy enemy, Loc enemyLoc, Loc to)
    {
        _acts.Add(new ActEnemyMove(enemy, to, _playerNextLoc));
        _cmap.Move(enemyLoc, to, enemy);
        return true;
    }
}
