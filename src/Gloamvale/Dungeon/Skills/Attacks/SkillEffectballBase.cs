using System.Collections;

namespace InGame;

/// <summary>Damage by a ball of magic, which brings its own picture.</summary>
public abstract class SkillEffectballBase(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    public sealed override bool ShouldDisplayWandHitEffect => false;

    protected abstract ProcEffectball Ball { get; }

    public sealed override IEnumerator Hit(CharacterBase sender, CharacterBase target, MainSystem sys) =>
        Ball.Hit((Player)sender, target, MakeProcDamageFunc(sender, sys), sys);

    /// <summary>The damage is drawn at the moment of the hit. Headgear adds to it.</summary>
    protected Func<CharacterBase, IEnumerator> MakeProcDamageFunc(CharacterBase sender, MainSystem sys) => target =>
    {
        var bonus = sender.CalcBonusDamage(Owner.CauseType);
        return DamageFixed(target, RandomRangeDamage(bonus + Value1, bonus + Value2, sys.Random), sender, sys);
    };
}
