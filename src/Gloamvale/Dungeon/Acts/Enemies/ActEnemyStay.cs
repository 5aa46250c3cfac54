using System.Collections;

namespace InGame;

/// <summary>Stays where it is. It takes no time: the turn waits for nobody who stays.</summary>
public sealed class ActEnemyStay(Enemy enemy, Dir? dir) : ActEnemyBase(enemy)
{
    public override bool ShouldSaveInterruptionData => false;

    protected override IEnumerator Run(MainSystem sys)
    {
        if (dir is { } facing)
        {
            Enemy.PlayWalk(facing);
        }

        yield break;
    }
}
