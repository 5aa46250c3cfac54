using System.Collections;

namespace InGame;

/// <summary>Whom skills reach that work on everybody around.</summary>
internal static class SkillTargets
{
    /// <summary>The monsters in the user's room and its doorways, or next to a user in a passage.</summary>
    public static Enemy[] CollectAround(Loc senderLoc, MainSystem sys) => sys.FindRoom(senderLoc) is { } room
        ? sys.CollectEnemyInRoomIncludingOuterEntrance(room)
        : sys.CollectNeighborEnemies(senderLoc);

    /// <summary>The monster ahead, if no corner is in the way.</summary>
    public static Enemy? FindAhead(Player player, MainSystem sys) =>
        player.IsReachAttack(player.Dir, sys.Floor) ? sys.FindEnemy(player.Front()) : null;

    /// <summary>From north to south, and from east to west: the order in which they draw their damage.</summary>
    public static Enemy[] SortByPlace(Enemy[] enemies) =>
        [.. enemies.OrderBy(enemy => enemy.Row).ThenByDescending(enemy => enemy.Col)];

    /// <summary>Ahead to the left, straight ahead, ahead to the right.</summary>
    public static Dir[] GetFront3(CharacterBase sender) => [sender.Dir.Anticlockwise(1), sender.Dir, sender.Dir.Clockwise(1)];

    /// <summary>Ends when everybody has had its share and the player could read about it.</summary>
    public static IEnumerator RunAll(IEnumerator[] routines, MainSystem sys)
    {
        yield return sys.Parallel(routines);
        while (sys.Msg.HasNextMessage)
        {
            yield return null;
        }
    }
}
