/*
 * Warps a character unless its guard against warping holds. Use passes the sender to Run and Hit
 * passes the target, so a sender's own guard can stop it too.
 */
using System.Collections;

namespace InGame;

public sealed class SkillWarp(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    public override IEnumerator Use(CharacterBase sender, MainSystem sys) => Run(sender, sys);

    public override IEnumerator Hit(CharacterBase sender, CharacterBase target, MainSystem sys) => Run(target, sys);

    private static IEnumerator Run(CharacterBase target, MainSystem sys)
    {
        yield return target.Guard(AbilityType.NoEffectWarp, sys.Random) ? EffectPopupResist(target, sys) : sys.Warp(target);
    }
}
