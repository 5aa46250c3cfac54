/*
 * Makes enemies ahead of time and keeps them hidden, with their animation stopped, at Loc.Zero.
 * Pop hands one over in that state and throws if none is left; Dispose disposes of those still
 * waiting.
 */
namespace InGame;

/// <summary>Enemies that wait for their entrance.</summary>
public sealed class EnemyStocker : IDisposable
{
    private readonly Stack<Enemy> _stocks = new();

    public int StockCount => _stocks.Count;

    public void Stock(EnemyMaster enemyMaster, GameSettingMasterDungeon settingMaster)
    {
        var enemy = EnemyFactory.Create(enemyMaster, Loc.Zero, settingMaster);
        enemy.StopAnimation();
        enemy.Visible = false;
        _stocks.Push(enemy);
    }

    /// <summary>The one that came last.</summary>
    public Enemy Pop() => _stocks.Pop();

    public void Dispose()
    {
        while (_stocks.TryPop(out var enemy))
        {
            enemy.Dispose();
        }
    }
}
