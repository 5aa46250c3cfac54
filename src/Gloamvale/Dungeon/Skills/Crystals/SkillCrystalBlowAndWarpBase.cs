/*
 * Runs the whole blow first and then warps the sender, even if the blow missed or met only air.
 */
using System.Collections;

namespace InGame;

/// <summary>The player is gone after the blow.</summary>
public abstract class SkillCrystalBlowAndWarpBase(Skill? skill, SkillOwner skillOwner) : SkillCrystalBlowBase(skill, skillOwner)
{
    public sealed override IEnumerator Use(CharacterBase sender, MainSystem sys)
    {
        yield return base.Use(sender, sys);
        yield return sys.Warp(sender);
    }
}
