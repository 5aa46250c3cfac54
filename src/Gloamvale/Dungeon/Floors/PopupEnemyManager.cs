using PvCommon.Randoms;

namespace InGame;

/// <summary>Draws the enemies of a floor, those that are there from the start and those that appear later.</summary>
public sealed class PopupEnemyManager(FloorEnemyMaster[] floorEnemyMasters, int enemyPopupTurns) : IDisposable
{
    private readonly int[] _weights = Array.ConvertAll(floorEnemyMasters, master => master.Probability);
    private readonly EnemyStocker _enemyStocker = new();

    /// <summary>The turns from one appearance to the next; 0 means that none comes.</summary>
    public int EnemyPopupTurns { get; } = enemyPopupTurns;

    public int EnemyStockCount => _enemyStocker.StockCount;

    private bool IsInvalidWeights => _weights.Sum() < 1;

    public int ChoicePopupEnemyId(RandomBase random) => floorEnemyMasters[GameUtils.ChooseWithProbability(_weights, random)].EnemyId;

    public int[] PickUpPopupEnemyIds(int n, RandomBase random) =>
        IsInvalidWeights ? [] : [.. Extensions.RepeatFunc(n, () => ChoicePopupEnemyId(random))];

    /// <summary>Draws the next enemy. Bosses and giants don't simply appear.</summary>
    public void StockPopupEnemy(IEnumerable<EnemyMaster> enemyMasters, RandomBase random, GameSettingMasterDungeon settingMaster)
    {
        if (IsInvalidWeights)
        {
            return;
        }

        var id = ChoicePopupEnemyId(random);
        if (enemyMasters.FirstOrDefault(master => master.Id == id) is { IsBoss: false, IsQuad: false } enemyMaster)
        {
            StockPopupEnemy(enemyMaster, settingMaster);
        }
    }

    public void StockPopupEnemy(EnemyMaster enemyMaster, GameSettingMasterDungeon settingMaster) =>
        _enemyStocker.Stock(enemyMaster, settingMaster);

    /// <summary>Look at <see cref="EnemyStockCount"/> first.</summary>
    public Enemy PopEnemy() => _enemyStocker.Pop();

    public void Dispose() => _enemyStocker.Dispose();
}
