using System.Collections;

namespace InGame;

/// <summary>Works on every monster in the user's room, or around a user in a passage.</summary>
public abstract class SkillApplyInRoom(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    public sealed override IEnumerator Use(CharacterBase sender, MainSystem sys)
    {
        if (ApplyStatusInRoom(sender.Loc, sys) is [_, ..] routines)
        {
            yield return SkillTargets.RunAll(routines, sys);
        }
    }

    /// <summary>One routine for each target; none has started.</summary>
    protected IEnumerator[] ApplyStatusInRoom(Loc senderLoc, MainSystem sys) =>
        Array.ConvertAll(SkillTargets.CollectAround(senderLoc, sys), target => Apply(target, sys));

    protected abstract IEnumerator Apply(CharacterBase target, MainSystem sys);
}
