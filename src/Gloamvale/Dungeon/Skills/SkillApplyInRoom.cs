using System.Collections;
using Pelvane.Gloamvale;

namespace InGame;

/// <summary>Works on every monster in the user's room, or around a user in a passage.</summary>
public abstract class SkillApplyInRoom(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    public sealed override IEnumerator Use(CharacterBase sender, MainSystem sys)
    {
        var targets = SkillTargets.CollectAround(sender, sys);
        if (targets.Length > 0)
        {
            yield return SkillTargets.RunAll(Array.ConvertAll(targets, target => Apply(target, sys)), sys);
        }
    }

    protected abstract IEnumerator Apply(CharacterBase target, MainSystem sys);
}
