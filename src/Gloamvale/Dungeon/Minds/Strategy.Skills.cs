namespace InGame;

/// <summary>When monsters use their skills.</summary>
public sealed partial class Strategy
{
    private bool UseSkill(Enemy enemy, CharacterBase target, Loc? targetLoc)
    {
        _acts.Add(enemy.CreateActSkillAttack(target, targetLoc));
        return true;
    }

    private bool UseSkill(Enemy enemy, SkillBase skill)
    {
        _acts.Add(new ActEnemySkillAttack(enemy, _player, _playerNextLoc, skill));
        return true;
    }

    private bool Logic_SkillAttack(Enemy enemy, Loc enemyLoc)
    {
        if (!enemy.CanInvokeSkill())
        {
            return false;
        }

        return enemy.SkillId switch
        {
            SkillType.HealEnemy => Logic_Healer(enemy, enemyLoc),
            SkillType.SwordSlimeFusion => Logic_SkillSwordSlimeFusion(enemy, enemyLoc),
            _ => Logic_SpecialSkill(enemy, enemyLoc)
                || (ShouldInvokeSkillAttack(enemy, enemyLoc, _playerNextLoc)
                    && enemy.Skill.IsValidApply(_player, _playerNextLoc)
                    && UseSkill(enemy, _player, _playerNextLoc)),
        };
    }

    /// <summary>Some always answer a player who has made itself strong.</summary>
    private bool Logic_SpecialSkill(Enemy enemy, Loc enemyLoc)
    {
        var (status, create) = (enemy.StrategyType, enemy.SkillConditionType, enemy.SkillId) switch
        {
            (StrategyType.BreadPursuer, SkillConditionType.BreadPursuerAndTargetStatusIsInvincible, _) =>
                (StatusType.Invincible, CreateDispel),
            (StrategyType.BreadPursuer, SkillConditionType.BreadPursuerAndTargetStatusIsDoubleSpeed, _) =>
                (StatusType.DoubleSpeed, CreateDispel),
            (StrategyType.DivisionByPhysicalDamageCrown, _, SkillType.MotherSlimeSkill) => (StatusType.DoubleSpeed, CreateSlowdown),
            (StrategyType.DivisionByPhysicalDamageCrown, _, SkillType.KingSlimeSkill) => (StatusType.Invincible, CreateThrust),
            _ => (StatusType.None, (Func<StatusType, SkillBase>?)null),
        };
        return create is not null
            && _player.IsStatus(status)
            && IsMatchSkillCondition_CanDirectAttack(enemy, enemyLoc, _playerNextLoc)
            && UseSkill(enemy, create(status));

        SkillBase CreateDispel(StatusType type)
        {
            var skill = new Skill(SkillType.BreadPursuerDispelStatus, []);
            return new SkillBreadPursuerDispelStatus(skill, CreateOwner(skill), type);
        }

        SkillBase CreateSlowdown(StatusType type)
        {
            var skill = new Skill(SkillType.HalfSpeed, enemy.Skill.Values.Skip(2).ToArray());
            return new SkillPinkQueenSlime(skill, CreateOwner(skill));
        }

        SkillBase CreateThrust(StatusType type)
        {
            var skill = new Skill(SkillType.Thrust, enemy.Skill.Values.Skip(2).ToArray());
            return new SkillThrust(skill, CreateOwner(skill));
        }

        SkillOwner CreateOwner(Skill skill) => new(SkillOwnerType.Enemy, skill.Id, enemyMaster: enemy.Master);
    }

    /// <summary>Draws only where the skill could be used.</summary>
    private bool ShouldInvokeSkillAttack(Enemy enemy, Loc enemyLoc, Loc targetLoc) =>
        IsMatchSkillCondition(enemy, enemyLoc, targetLoc) && Utils.IsFire(enemy.SkillInvokeProbability, _random);

    private bool IsMatchSkillCondition(Enemy enemy, Loc enemyLoc, Loc targetLoc)
    {
        return enemy.SkillConditionType switch
        {
            SkillConditionType.CanDirectAttack => CanDirectAttack(),
            SkillConditionType.Neighbor => IsNeighbor(),
            SkillConditionType.NeighborOrSameRoom => IsNeighbor() || _floor.IsSameRoom(enemyLoc, targetLoc),
            SkillConditionType.StraightLine =>
                PositionRelation_StraightLine(enemy, enemyLoc, targetLoc, enemy.SkillConditionValue),
            SkillConditionType.Any => true,
            SkillConditionType.SameRoomInRange => IsSameRoomInRange(),
            SkillConditionType.ForSatanDragon => IsStraightLineInRoom(enemy, enemyLoc, targetLoc),
            SkillConditionType.NeighborOrSameRoomInRange => IsNeighbor() || IsSameRoomInRange(),
            SkillConditionType.CanDirectAttackAndTargetStatusIsInvincible =>
                _player.IsStatus(StatusType.Invincible) && CanDirectAttack(),
            SkillConditionType.CanDirectAttackAndTargetStatusIsDoubleSpeed =>
                _player.IsStatus(StatusType.DoubleSpeed) && CanDirectAttack(),
            SkillConditionType.BreadPursuerAndTargetStatusIsInvincible
                or SkillConditionType.BreadPursuerAndTargetStatusIsDoubleSpeed =>
                enemy.IsStatus(StatusType.Awakening) && IsSameRoomInRange(),
            _ => false,
        };

        bool CanDirectAttack() => IsMatchSkillCondition_CanDirectAttack(enemy, enemyLoc, targetLoc);

        bool IsNeighbor() => IsNeighborEnemyTo(enemy, enemyLoc, targetLoc);

        bool IsSameRoomInRange() =>
            _floor.IsSameRoomInRange(targetLoc, enemyLoc, enemy.IsQuad, enemy.SkillConditionValue);
    }

    private static bool IsNeighborEnemyTo(Enemy enemy, Loc enemyLoc, Loc to) =>
        enemy.IsQuad ? Array.Exists(enemyLoc.Quad(), to.IsNeighbor) : enemyLoc.IsNeighbor(to);

    private bool IsMatchSkillCondition_CanDirectAttack(Enemy enemy, Loc enemyLoc, Loc targetLoc) => enemy.IsQuad
        ? Array.Exists(
            enemyLoc.Quad(), loc => loc.IsNeighbor(targetLoc) && _floor.CanDirectAttack(targetLoc, targetLoc.Toward(loc)))
        : enemyLoc.IsNeighbor(targetLoc) && _floor.CanDirectAttack(enemyLoc, enemyLoc.Toward(targetLoc));

    /// <summary>Whether a shot would reach: next to the target, or on a free line within the same room.</summary>
    private bool PositionRelation_StraightLine(Enemy enemy, Loc enemyLoc, Loc targetLoc, int range)
    {
        if (IsNeighborEnemyTo(enemy, enemyLoc, targetLoc))
        {
            return true;
        }

        if (_floor.FindRoom(enemyLoc) is not { } room || room != _floor.FindRoomIncludingOuterEntrance(targetLoc))
        {
            return false;
        }

        var (locs, dir) = enemy.IsQuad ? Utils.CalcFrontQuad(enemyLoc, targetLoc) : ([enemyLoc], enemyLoc.Toward(targetLoc));
        var hits = Array.ConvertAll(locs, loc => FindHitTarget(loc, dir, targetLoc));
        var nearest = hits.Min(hit => hit.Distance);
        return nearest <= range && hits.Contains((true, nearest));
    }

    /// <summary>How far one sees along a line, and whether one sees the target there.</summary>
    private (bool IsTarget, int Distance) FindHitTarget(Loc src, Dir dir, Loc targetLoc)
    {
        var (loc, distance) = (src.Forward(dir), 1);
        while (loc != targetLoc && !_floor.IsWallCell(loc) && !_cmap.IsOccupied(loc))
        {
            loc = loc.Forward(dir);
            distance++;
        }

        return (loc == targetLoc, distance);
    }

    /// <summary>Whether a large monster's beam would reach, past everybody in between.</summary>
    private bool IsStraightLineInRoom(Enemy enemy, Loc enemyLoc, Loc targetLoc)
    {
        if (!enemy.IsQuad || !_floor.IsSameRoom(enemyLoc, targetLoc))
        {
            return false;
        }

        var (locs, dir) = Utils.CalcFrontQuad(enemyLoc, targetLoc);
        if (!Array.Exists(locs, targetLoc.IsLine))
        {
            return false;
        }

        while (!Array.Exists(locs, _floor.IsWallCell))
        {
            if (locs.Contains(targetLoc))
            {
                return true;
            }

            locs = Array.ConvertAll(locs, loc => loc.Forward(dir));
        }

        return false;
    }

    /// <summary>Heals the weakest one near it, or turns to a player whose own arts are sealed.</summary>
    private bool Logic_Healer(Enemy enemy, Loc enemyLoc)
    {
        var room = _floor.IsPassageCell(enemyLoc) ? null : _floor.FindRoom(enemyLoc);
        var range = room is null ? 1 : enemy.Skill.Value1;
        var isPlayerNear = room is null
            ? enemyLoc.IsNeighbor(_playerNextLoc)
            : room.IsInside(_playerNextLoc) || (_player.IsStatus(StatusType.Seal) && room.IsOuterEntrance(_playerNextLoc));
        // With the shortest reach it matters where the target will be.
        var isBound = room is not null && range == 1;
        if (!isPlayerNear)
        {
            return false;
        }

        if (_player.IsStatus(StatusType.Seal))
        {
            return enemyLoc.ChebyshevDistance(_playerNextLoc) <= range
                && UseSkill(enemy, _player, isBound ? _playerNextLoc : null);
        }

        var patient = _enemies
            .Where(other => !other.IsFullHp
                && other.ChebyshevDistance(enemyLoc) is var distance and > 0
                && distance <= range
                && (room is null || room.IsInside(other.Loc)))
            .OrderBy(other => other.Hp)
            .FirstOrDefault();
        return patient is not null
            && Utils.IsFire(enemy.SkillInvokeProbability, _random)
            && UseSkill(enemy, patient, isBound ? patient.Loc : null);
    }

    /// <summary>Two sword slimes become one, where that doesn't cost them a blow at the player.</summary>
    private bool Logic_SkillSwordSlimeFusion(Enemy enemy, Loc enemyLoc)
    {
        if (enemyLoc.ChebyshevDistance(_playerNextLoc) > 3)
        {
            return false;
        }

        var canStrike = enemyLoc.IsNeighbor(_playerNextLoc) && CanReach(_playerNextLoc);
        foreach (var partner in _enemies)
        {
            if (partner != enemy
                && enemy.StrategyRestValues?.Contains(partner.Id) == true
                && enemyLoc.IsNeighbor(partner.NextLoc)
                && CanReach(partner.NextLoc)
                && (!canStrike || partner.NextLoc.IsNeighbor(_playerNextLoc))
                && Utils.IsFire(enemy.SkillInvokeProbability, _random))
            {
                return UseSkill(enemy, partner, null);
            }
        }

        return false;

        bool CanReach(Loc loc) => _floor.CanDirectAttack(enemyLoc, enemyLoc.Toward(loc));
    }
}
