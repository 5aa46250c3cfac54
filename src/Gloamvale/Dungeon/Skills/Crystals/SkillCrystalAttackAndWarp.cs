/*
 * Takes blow and warp unchanged from its base class.
 */
namespace InGame;

public sealed class SkillCrystalAttackAndWarp(Skill? skill, SkillOwner skillOwner)
    : SkillCrystalBlowAndWarpBase(skill, skillOwner);
