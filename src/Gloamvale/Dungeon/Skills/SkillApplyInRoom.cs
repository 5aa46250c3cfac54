using System.Collections;
using Pelvane.Gloamvale;

namespace InGame;

/// <summary>Works on every monster in the user's room, or around a user in a passage.</summary>
public abstract class SkillApplyInRoom(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    public sealed override IEnumerator Use(CharacterBase sender, MainSystem sys) => throw new NotImplementedException();

    protected abstract IEnumerator Apply(CharacterBase target, MainSystem sys);
}
