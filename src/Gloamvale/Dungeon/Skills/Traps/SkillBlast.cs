using System.Collections;
using Pelvane.Gloamvale;

namespace InGame;

/// <summary>A mine. Monsters don't survive it.</summary>
public sealed class SkillBlast(Skill? skill, SkillOwner skillOwner) : SkillBlastBase(skill, skillOwner)
{
    public override IEnumerator Use(CharacterBase sender, MainSystem sys) => BlastInternal(
        null,
        sender.Loc,
        new BlastDamage(BlastDamageType.Hp1),
        new BlastDamage(Utils.ConvertBlastDamageType(Value1)),
        new BlastDamage(BlastDamageType.Death),
        sys);
}
