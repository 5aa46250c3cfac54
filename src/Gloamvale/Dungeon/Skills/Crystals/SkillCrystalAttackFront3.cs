using Pelvane.Gloamvale;

namespace InGame;

public sealed class SkillCrystalAttackFront3(Skill? skill, SkillOwner skillOwner) : SkillCrystalWideSlashBase(skill, skillOwner);
