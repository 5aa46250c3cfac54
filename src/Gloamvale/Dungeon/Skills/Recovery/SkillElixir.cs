/*
 * Use and Hit share Run, which asks IsEffective first and reports not working if there is nothing
 * to mend. Otherwise it plays the heal effect and leaves the recovery to Proc.Elixir.
 */
using System.Collections;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

/// <summary>Heals every ailment and gives strength back.</summary>
public sealed class SkillElixir(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    public override IEnumerator Use(CharacterBase sender, MainSystem sys) => Run(sender, sys);

    public override IEnumerator Hit(CharacterBase sender, CharacterBase target, MainSystem sys) => Run(target, sys);

    /// <summary>
    /// Lost strength counts for a player only, a negative status for anybody. A monster that merely
    /// lacks strength is refused.
    /// </summary>
    public override bool IsEffective(CharacterBase target) =>
        (target is Player && target.Power < target.MaxPower) || target.IsStatusAny(Status.GetNegativeStatusTypes());

    private IEnumerator Run(CharacterBase target, MainSystem sys)
    {
        if (!IsEffective(target))
        {
            yield return LogNotWorking(sys);
            yield break;
        }

        sys.Play(SoundEffects.EffectCure);
        yield return SSEffect.Heal(target);
        yield return Proc.Elixir(target, sys);
    }
}
