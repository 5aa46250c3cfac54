using System.Collections;
using Pelvane.Gloamvale;

namespace InGame;

/// <summary>Works on every monster in the user's room, or around a user in a passage.</summary>
public abstract class SkillApplyInRoom(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    public sealed override IEnumerator Use(CharacterBase sender, MainSystem sys)
    {
        var targets = sys.FindRoom(sender.Loc) is { } room
            ? sys.CollectEnemyInRoomIncludingOuterEntrance(room)
            : sys.CollectNeighborEnemies(sender.Loc);
        if (targets.Length == 0)
        {
            yield break;
        }

        yield return sys.Parallel(Array.ConvertAll(targets, target => Apply(target, sys)));
        while (sys.Msg.HasNextMessage)
        {
            yield return null;
        }
    }

    protected abstract IEnumerator Apply(CharacterBase target, MainSystem sys);
}
