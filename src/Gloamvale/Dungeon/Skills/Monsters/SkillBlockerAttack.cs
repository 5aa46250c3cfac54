/*
 * Strikes with lightning if the target is within SkillConditionValue cells, a diagonal step
 * counting as one; beyond that it does nothing.
 */
using System.Collections;

namespace InGame;

/// <summary>Reaches only so far.</summary>
public sealed class SkillBlockerAttack(Skill? skill, SkillOwner skillOwner) : SkillLightningBase(skill, skillOwner)
{
    public override IEnumerator Apply(Enemy sender, CharacterBase target, MainSystem sys) =>
        sender.Loc.ChebyshevDistance(target.Loc) <= sender.SkillConditionValue
            ? Strike(sender, target, strikeFrame: 10, sys)
            : Nothing();
}
