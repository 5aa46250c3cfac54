using System.Collections;
using Pelvane.Gloamvale;

namespace InGame;

/// <summary>The player explodes, and is left with one hit point.</summary>
public abstract class SkillCrystalDestructBase(Skill? skill, SkillOwner skillOwner) : SkillBlastBase(skill, skillOwner)
{
    protected IEnumerator DestructInternal(CharacterBase sender, MainSystem sys) => BlastInternal(
        sender,
        sender.Loc,
        new BlastDamage(BlastDamageType.Hp1),
        new BlastDamage(BlastDamageType.Hp1),
        new BlastDamage(Value1, Value2),
        sys);
}
