using System.Collections;
using Pelvane.Gloamvale;

namespace InGame;

/// <summary>The explosion of a bomb that the player carries. Monsters don't survive it.</summary>
public sealed class SkillSelfDestruction(Skill? skill, SkillOwner skillOwner) : SkillBlastBase(skill, skillOwner)
{
    public override IEnumerator Use(CharacterBase sender, MainSystem sys) => BlastInternal(
        sender,
        sender.Loc,
        new BlastDamage(Utils.ConvertBlastDamageType(Value1)),
        new BlastDamage(BlastDamageType.Hp1),
        new BlastDamage(BlastDamageType.Death),
        sys);
}
