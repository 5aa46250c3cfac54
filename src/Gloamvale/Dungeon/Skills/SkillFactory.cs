using Pelvane.Gloamvale;

namespace InGame;

/// <summary>Makes the skill that a master record names.</summary>
public static class SkillFactory
{
    // Skills that items, traps and monsters can't have by themselves are missing here: others make them.
    public static SkillBase Create(Skill? skill, SkillOwner skillOwner) => skill?.Id switch
    {
        null or SkillType.None => new SkillNone(skill, skillOwner),

        SkillType.CureHp => new SkillCure(skill, skillOwner),
        SkillType.Bread => new SkillBread(skill, skillOwner),
        SkillType.MoldyBread => new SkillMoldyBread(skill, skillOwner),
        SkillType.RecoverPower => new SkillRecoverPower(skill, skillOwner),
        SkillType.RecoverPersistentPoison => new SkillRecoverPersistentPoison(skill, skillOwner),
        SkillType.Elixir => new SkillElixir(skill, skillOwner),
        SkillType.CureHpAndHunger => new SkillCureHpAndHunger(skill, skillOwner),
        SkillType.SimpleCureHp => new SkillSimpleCureHp(skill, skillOwner),

        SkillType.DeepSleep => new SkillDeepSleep(skill, skillOwner),
        SkillType.Confusion => new SkillConfusion(skill, skillOwner),
        SkillType.Eyewash => new SkillEyewash(skill, skillOwner),
        SkillType.OffenseUp => new SkillOffenseUp(skill, skillOwner),
        SkillType.DefenseUp => new SkillDefenseUp(skill, skillOwner),
        SkillType.DoubleSpeed => new SkillDoubleSpeed(skill, skillOwner),
        SkillType.Blind => new SkillBlindness(skill, skillOwner),
        SkillType.HalfSpeed => new SkillHalfSpeed(skill, skillOwner),
        SkillType.Invincible => new SkillInvincible(skill, skillOwner),
        SkillType.PersistentPoison => new SkillPersistentPoison(skill, skillOwner),
        SkillType.PromiseCrystalDrop => new SkillPromiseCrystalDrop(skill, skillOwner),
        SkillType.Shadowbind => new SkillShadowbind(skill, skillOwner),
        SkillType.TimeBomb => new SkillTimeBomb(skill, skillOwner),
        SkillType.Adversity => new SkillAdversity(skill, skillOwner),
        SkillType.EnemyCaptureSuccessRateUp => new SkillEnemyCaptureSuccessRate(skill, skillOwner),
        SkillType.EnemyCaptureSuccessPromise => new SkillEnemyCaptureSuccessPromise(skill, skillOwner),
        SkillType.Seal => new SkillSeal(skill, skillOwner),

        _ => new SkillNone(new Skill { Id = SkillType.None }, skillOwner),
    };
}
