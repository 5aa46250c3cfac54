using System.Collections;
using Pelvane.Gloamvale;

namespace InGame;

public sealed class SkillSimpleCureHp(Skill? skill, SkillOwner skillOwner) : SkillCureBase(skill, skillOwner)
{
    public override IEnumerator Use(CharacterBase sender, MainSystem sys) => Run(sender, sys);
}
