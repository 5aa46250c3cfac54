using System.Collections;
using PvCommon.Randoms;

namespace InGame;

/// <summary>A copy of the monster appears beside it.</summary>
public sealed class ActEnemyPassiveDivision(Enemy enemy, Loc divisionDestinationLoc) : ActEnemyPassiveBase(enemy)
{
    private bool IsSwordSlime => Enemy.StrategyType is StrategyType.SwordSlimeOriginal or StrategyType.SwordSlimeClone;

    protected override IEnumerator Run(MainSystem sys)
    {
        if (CalcCloneEnemyMasterId(sys.MasterGetter, sys.Random) is { } id)
        {
            yield return sys.DivideEnemy(Enemy, id, divisionDestinationLoc, isActImmediately: !IsSwordSlime);
        }
    }

    private int? CalcCloneEnemyMasterId(MasterGetter masterGetter, RandomBase random) => Enemy.StrategyType switch
    {
        StrategyType.Division => Enemy.Id,
        StrategyType.DivisionByPhysicalDamage or StrategyType.DivisionByPhysicalDamageCrown =>
            CalcQuadSlimeCloneEnemyMasterId(masterGetter, random),
        _ => IsSwordSlime ? Enemy.StrategyValue2 : null,
    };

    private int? CalcQuadSlimeCloneEnemyMasterId(MasterGetter masterGetter, RandomBase random) =>
        Utils.ChooseWithCandidates(Enemy.StrategyRestValues, random) is { } id ? masterGetter.FindEnemyMaster(id)?.Id : null;
}
