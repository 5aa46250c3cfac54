using System.Collections;

namespace InGame;

public sealed class ActPlayerTalkTo(Player player, Enemy enemy) : ActPlayerBase(player)
{
    protected override IEnumerator Run(MainSystem sys)
    {
        enemy.PlayWalk(enemy.Toward(Player));
        sys.MessageFormat(TermDefinition.DungeonPage.ActPlayerTalkToFormat, enemy.Name);
        yield break;
    }
}
