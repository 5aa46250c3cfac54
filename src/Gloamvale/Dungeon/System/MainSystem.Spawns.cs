using System.Collections;
using Pelvane.Gloamvale;

namespace InGame;

/// <content>Enemies that come while a floor is played.</content>
public sealed partial class MainSystem
{
    public Enemy? CreateEnemyOrNull(int enemyId, Loc loc, Dir dir, bool isActImmediately) =>
        throw new NotImplementedException();

    public Enemy CreateEnemy(EnemyMaster master, Loc loc, Dir dir, bool isActImmediately) =>
        throw new NotImplementedException();

    /// <summary>Like <see cref="CreateEnemyOrNull"/>; the newcomer shows at once where the player sees it.</summary>
    public Enemy? PlaceEnemy(int enemyId, Loc loc, Dir dir, bool isActImmediately) =>
        throw new NotImplementedException();

    public int[] PickUpSummonEnemyIds(int nenemies, int summonType) =>
        throw new NotImplementedException();

    public int? PickUpEnemyTransformationId(Predicate<EnemyMaster> isExclude, bool onlyFloorPopup) =>
        throw new NotImplementedException();

    public IEnumerator DivideEnemy(Enemy originalEnemy, int cloneEnemyMasterId, Loc to, bool isActImmediately) =>
        throw new NotImplementedException();
}
