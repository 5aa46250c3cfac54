/*
 * Strikes the target with a gravity ball while the walk pose returns. The damage is drawn when
 * Strike calls the function passed to it.
 */
using System.Collections;

namespace InGame;

public sealed class SkillBreadPursuerLongDistanceAttack(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    public override IEnumerator Apply(Enemy sender, CharacterBase target, MainSystem sys)
    {
        sender.PlaySkill(sender.Toward(target));
        yield return sys.Parallel(
            GravityBall.Strike(target, () => DamageFixed(target, DrawDamage(sys), sender, sys), sys),
            sender.RestoreWalkAnimation());
    }
}
