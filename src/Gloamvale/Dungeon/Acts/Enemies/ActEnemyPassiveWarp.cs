using System.Collections;

namespace InGame;

/// <summary>The monster escapes to another room.</summary>
public sealed class ActEnemyPassiveWarp(Enemy enemy) : ActEnemyPassiveBase(enemy)
{
    protected override IEnumerator Run(MainSystem sys) => sys.Warp(Enemy);
}
