using System.Collections;

namespace InGame;

/// <summary>Eats the bread that it stands on, and wakes up to its strength.</summary>
public sealed class ActEnemyTakeBread(Enemy enemy, FieldItemContentModel breadItem) : ActEnemyBase(enemy)
{
    protected override IEnumerator Run(MainSystem sys)
    {
        // Since it was chosen, it may have been eaten or destroyed.
        if (sys.RemoveFieldItem(breadItem))
        {
            yield return Enemy.AwakeByEatingBread(breadItem.Item, sys);
        }
    }
}
