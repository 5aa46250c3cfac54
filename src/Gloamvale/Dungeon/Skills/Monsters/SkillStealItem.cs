/*
 * Moves a random item from the target to the thief, who then runs away.
 */
using System.Collections;

namespace InGame;

public sealed class SkillStealItem(Skill? skill, SkillOwner skillOwner) : SkillStealBase(skill, skillOwner)
{
    public override bool IsValidApply(Player player, Loc playerNextLoc) => player.ExistsLosableItem();

    public override IEnumerator Apply(Enemy sender, CharacterBase target, MainSystem sys)
    {
        if (!target.ExistsLosableItem())
        {
            yield break;
        }

        // The check above is what allows the result to be taken as not null.
        var item = target.TakeAwayRandomStealableItem(sys.Random)!;
        sys.Msg.Steal(target, item);
        sender.SetStolenItem(item);
        yield return RunAway(sender, sys);
    }
}
