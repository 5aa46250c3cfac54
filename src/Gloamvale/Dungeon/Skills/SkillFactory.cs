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

        SkillType.SimpleDamage => new SkillSimpleDamage(skill, skillOwner),
        SkillType.FrontLineDamage => new SkillFrontLineDamage(skill, skillOwner),
        SkillType.Thrust => new SkillThrust(skill, skillOwner),
        SkillType.IceRod => new SkillIceRod(skill, skillOwner),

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

        SkillType.Warp => new SkillWarp(skill, skillOwner),
        SkillType.SwapLoc => new SkillSwapLoc(skill, skillOwner),
        SkillType.DowngradeEquippedWeapon => new SkillDowngradeEquippedWeapon(skill, skillOwner),
        SkillType.DowngradeEquippedShield => new SkillDowngradeEquippedShield(skill, skillOwner),
        SkillType.DecreaseSatiety => new SkillDecreaseSatiety(skill, skillOwner),
        SkillType.MoveNextFloor => new SkillMoveNextFloor(skill, skillOwner),
        SkillType.DowngradeEquippedWeaponOrShield => new SkillDowngradeEquippedWeaponOrShield(skill, skillOwner),
        SkillType.Seal => new SkillSeal(skill, skillOwner),

        SkillType.DamageInRoom => new SkillDamageInRoom(skill, skillOwner),

        SkillType.IdentifyItem => new SkillIdentifyItem(skill, skillOwner),
        SkillType.EnemyTransformation => new SkillEnemyTransformation(skill, skillOwner),
        SkillType.DisplayMinimap => new SkillDisplayMinimap(skill, skillOwner),
        SkillType.UpgradeEquippedWeapon => new SkillUpgradeEquippedWeapon(skill, skillOwner),
        SkillType.UpgradeEquippedSheild => new SkillUpgradeEquippedShield(skill, skillOwner),
        SkillType.RevealFloorItemAll => new SkillRevealFloorItemAll(skill, skillOwner),
        SkillType.RevealFloorEnemyAll => new SkillRevealFloorEnemyAll(skill, skillOwner),
        SkillType.EnemyDivision => new SkillEnemyDivision(skill, skillOwner),
        SkillType.MaxHpUp => new SkillMaxHpUp(skill, skillOwner),
        SkillType.MaxPowerUp => new SkillMaxPowerUp(skill, skillOwner),
        SkillType.MaxSatietyUp => new SkillMaxSatietyUp(skill, skillOwner),
        SkillType.LevelUp => new SkillLevelUp(skill, skillOwner),
        SkillType.EscapeDungeon => new SkillEscapeDungeon(skill, skillOwner),
        SkillType.RemoveCurse => new SkillRemoveCurse(skill, skillOwner),
        SkillType.Revive => new SkillRevive(skill, skillOwner),
        SkillType.SwapHp => new SkillSwapHp(skill, skillOwner),
        SkillType.HalveHp => new SkillHalveHp(skill, skillOwner),
        SkillType.DeepSleepInRoom => new SkillDeepSleepInRoom(skill, skillOwner),
        SkillType.ForgetMinimapAndIncreaseSatiety => new SkillForgetMinimapAndIncreaseSatiety(skill, skillOwner),
        SkillType.RouletteEnemyTransformation => new SkillRouletteEnemyTransformation(skill, skillOwner),
        SkillType.RepairEquipment => new SkillRepairEquipment(skill, skillOwner),
        SkillType.BlindnessInRoom => new SkillBlindnessInRoom(skill, skillOwner),
        SkillType.FireOrDoubleSpeed => new SkillFireOrDoubleSpeed(skill, skillOwner),
        SkillType.RandomPotion => new SkillRandomPotion(skill, skillOwner),

        SkillType.TrapArrow => new SkillTrapArrow(skill, skillOwner),

        SkillType.SummonEnemyAround => new SkillSummonEnemyAround(skill, skillOwner),
        SkillType.Blast => new SkillBlast(skill, skillOwner),
        SkillType.Alert => new SkillAlert(skill, skillOwner),
        SkillType.DecayBread => new SkillDecayBread(skill, skillOwner),
        SkillType.Trip => new SkillTrip(skill, skillOwner),
        SkillType.RemoveEquipment => new SkillRemoveEquipment(skill, skillOwner),
        SkillType.TrapCurse => new SkillTrapCurse(skill, skillOwner),

        _ => new SkillNone(new Skill { Id = SkillType.None }, skillOwner),
    };
}
