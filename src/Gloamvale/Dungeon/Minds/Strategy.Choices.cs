/*
 * Picks what one monster does in its turn, with Logic_Decide as the entry. It asks in order of
 * precedence: natures that ignore the usual rules, confusion, blindness, flight and pursuit,
 * skills, large monsters, and last the ordinary strike or walk. The helpers return true once the
 * turn is settled and false to let the next choice have its try, so the order of the checks is the
 * behaviour. Targets are looked up in the map of planned places, and attacks are added to the
 * shared list of acts.
 */
namespace InGame;

/// <summary>What a monster does, by its state and its nature.</summary>
public sealed partial class Strategy
{
    /// <summary>Chooses one act for a monster that stands, or will stand, on a cell; false when it must wait for others to decide.</summary>
    private bool Logic_Decide(Enemy enemy, Loc enemyLoc)
    {
        // These two come before confusion and blindness: a blocker handles both states itself, and
        // an Npc only walks or, beside the player, stays.
        switch (enemy.StrategyType)
        {
            case StrategyType.Blocker:
                return Logic_Blocker(enemy, enemyLoc);
            case StrategyType.Npc:
                return (!enemyLoc.IsNeighbor(_playerNextLoc) && Logic_MoveDefault(enemy, enemyLoc)) || Stay(enemy);
        }

        if (enemy.IsStatus(StatusType.Confusion))
        {
            return Logic_Confusion(enemy, enemyLoc);
        }

        if (enemy.IsBlindness)
        {
            return Logic_Blindness(enemy, enemyLoc);
        }

        // A case whose condition fails falls out of the switch. So a sealed NaiveRunaway, or a
        // BreadPursuer with nothing to pursue, goes on to act like an ordinary monster.
        switch (enemy.StrategyType)
        {
            case StrategyType.Runaway or StrategyType.RunawayDoubleSpeed:
                return Logic_Runaway(enemy, enemyLoc);
            case StrategyType.NaiveRunaway when !enemy.IsStatus(StatusType.Seal):
                return Logic_NaiveRunaway(enemy, enemyLoc);
            case StrategyType.BreadPursuer when Logic_BreadPursuer(enemy, enemyLoc):
                return true;
        }

        if (!_isPlayerStealth && Logic_SkillAttack(enemy, enemyLoc))
        {
            return true;
        }

        // Comes after the skill attack, so large monsters use their skills first, and before the
        // ordinary strike, because they have their own.
        switch (enemy.StrategyType)
        {
            case StrategyType.DevilOrDevilDragon or StrategyType.DivisionByPhysicalDamage or StrategyType.BossKnight:
                return Logic_Boss(enemy, enemyLoc);
            case StrategyType.DivisionByPhysicalDamageCrown:
                return Logic_CrownSlime(enemy, enemyLoc);
        }

        // A shooter next to the player tries to strike before it shoots. When arrow or random move
        // fails, the default move is still tried.
        var canStrike = !_isPlayerStealth && enemyLoc.IsNeighbor(_playerNextLoc);
        return (canStrike && TryDirectAttack(enemy, enemyLoc, enemyLoc.Toward(_playerNextLoc)))
            || (enemy.StrategyType == StrategyType.ArrowAttack && Logic_ShootArrowAttack(enemy, enemyLoc))
            || (enemy.StrategyType == StrategyType.MoveRandom && Logic_MoveRandom(enemy, enemyLoc))
            || Logic_MoveDefault(enemy, enemyLoc);
    }

    /// <summary>Strikes whoever stands ahead.</summary>
    private bool TryDirectAttack(Enemy enemy, Loc enemyLoc, Dir front)
    {
        // The pattern fails on null, that is, when nobody can be struck. The target may be another
        // monster, since whoever will stand ahead is taken.
        if (!enemy.DirectAttackEnabled || CanDirectAttack(enemy, enemyLoc, front) is not var (target, targetLoc))
        {
            return false;
        }

        _acts.Add(enemy.CreateActAttack(target, targetLoc, _random));
        return true;
    }

    private (CharacterBase Target, Loc TargetLoc)? CanDirectAttack(Enemy enemy, Loc enemyLoc, Dir front)
    {
        if (!enemy.IsQuad)
        {
            var loc = enemyLoc.Forward(front);
            return _floor.CanDirectAttack(enemyLoc, front) && _cmap.GetCharacter(loc) is { } target ? (target, loc) : null;
        }

        // A large monster also reaches the cells beside its corner, but no other large one there.
        var frontLocs = enemyLoc.FrontQuad(front);
        // Stepping back from the diagonal cell gives the monster's own corner: from (6, 6) facing
        // south-east, that is (5, 5). The side cells are taken from there.
        Loc[] sideLocs = front.IsDiagonal() ? frontLocs[0].Backward(front).ForwardsDiagonally(front) : [];
        foreach (var loc in frontLocs.Concat(sideLocs))
        {
            // Front cells are tried before side cells and the first hit wins. The way is tested
            // from the target's cell back towards the monster.
            if (_cmap.GetCharacter(loc) is { } target
                && _floor.CanDirectAttack(loc, front.Opposite())
                && (!target.IsQuad || frontLocs.Contains(loc)))
            {
                return (target, loc);
            }
        }

        return null;
    }

    /// <summary>A confused monster goes, or strikes, anywhere.</summary>
    private bool Logic_Confusion(Enemy enemy, Loc enemyLoc)
    {
        // One draw serves the move, the strike and the swing, so they all go the same way.
        var front = Dirs.RandomDir(_random);
        if (enemy.IsStatus(StatusType.Shadowbind))
        {
            return TryDirectAttack(enemy, enemyLoc, front) || Stay(enemy, front);
        }

        // Here moving comes before striking. If neither works, the swing still uses up the turn,
        // so a confused monster doesn't wait for others.
        if (!TryMoveDir(enemy, enemyLoc, front) && !TryDirectAttack(enemy, enemyLoc, front))
        {
            _acts.Add(new ActEnemyConfusionSwing(enemy, front));
        }

        return true;
    }

    /// <summary>A blind monster goes straight on, strikes what it bumps into, and turns at walls.</summary>
    private bool Logic_Blindness(Enemy enemy, Loc enemyLoc)
    {
        var front = GetWalkingDir(enemy, enemyLoc);
        // Array.Exists stops at the first direction that works, so no second act is added. The
        // direction it already faces is skipped, and a bound monster doesn't look for another.
        return Logic_BlindnessForward(enemy, enemyLoc, front)
            || (!enemy.IsStatus(StatusType.Shadowbind)
                && Array.Exists(
                    Dirs.RandomDirs(_random), dir => dir != enemy.Dir && Logic_BlindnessForward(enemy, enemyLoc, dir)))
            || Stay(enemy);
    }

    /// <summary>
    /// Strikes first, unlike a confused monster, which moves first.
    /// </summary>
    private bool Logic_BlindnessForward(Enemy enemy, Loc enemyLoc, Dir front) =>
        TryDirectAttack(enemy, enemyLoc, front) || TryMoveDir(enemy, enemyLoc, front);

    private bool Logic_ShootArrowAttack(Enemy enemy, Loc enemyLoc)
    {
        // False sends Logic_Decide on to the default move, so a shooter without a clear line walks
        // instead.
        if (_isPlayerStealth || !PositionRelation_StraightLine(enemy, enemyLoc, _playerNextLoc, enemy.StrategyValue1))
        {
            return false;
        }

        _acts.Add(enemy.CreateActAttack(_player, _playerNextLoc, _random));
        return true;
    }

    /// <summary>Bars the way with its skill, and never leaves its place.</summary>
    private bool Logic_Blocker(Enemy enemy, Loc enemyLoc)
    {
        if (enemy.IsBlindness)
        {
            return Stay(enemy);
        }

        if (enemy.IsStatus(StatusType.Confusion))
        {
            return Logic_ConfusedBlocker(enemy, enemyLoc) || Stay(enemy);
        }

        // Turns towards the player's cell even when stealth keeps it from using its skill.
        return (!_isPlayerStealth && Logic_SkillAttack(enemy, enemyLoc)) || Stay(enemy, enemyLoc.Toward(_playerNextLoc));
    }

    private bool Logic_ConfusedBlocker(Enemy enemy, Loc enemyLoc)
    {
        if (!enemy.CanInvokeSkill())
        {
            return false;
        }

        List<CharacterBase> targets = [];
        // The player is judged by where it will stand, the other monsters below by where they are.
        if (ShouldInvokeSkillAttack(enemy, enemyLoc, _playerNextLoc))
        {
            targets.Add(_player);
        }

        // Leaves out itself, bosses and large monsters.
        targets.AddRange(_enemies.Where(
            other => other != enemy && !other.IsBoss && !other.IsQuad && ShouldInvokeSkillAttack(enemy, enemyLoc, other.Loc)));
        // The count is checked first, so nothing is drawn from an empty list; false then makes
        // Logic_Blocker stay.
        return targets.Count > 0 && UseSkill(enemy, targets.Choose(_random), null);
    }
}
