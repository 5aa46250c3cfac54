using InGame;
using Pelvane.Gloamvale;

namespace Gloamvale.Tests.Dungeon;

public sealed class SkillFactoryTests
{
    private static readonly SkillOwner Owner = new(SkillOwnerType.Item, SkillType.None);

    // Items, traps and monsters never have these by themselves.
    private static readonly SkillType[] MadeByOthers =
    [
        SkillType.Stealth, SkillType.DirectAttackReflection, SkillType.Awakening, SkillType.BreadPursuerDispelStatus,
        SkillType.SelfDestruction,
    ];

    // Whoever writes one of these skills takes its name away here.
    private const string Unwritten = """
        HealEnemy, FireBreath, BossSkillAttack, BossDragonBeam, BabyDragonFireBreath, BlockerAttack,
        ShamanAttack, SideEffectCurseEquipment, ReflectorIceAttack, BreadPursuerLongDistanceAttack,
        SideEffectPoison, PinkQueenSlime, Mimic, StealGold, StealItem, SwordSlimeFusion,
        DowngradeShieldAttack, AdditionalDowngradeShieldAttack, AdditionalPersistentPoison,
        RaccoonTransformation, LevelDown, AdditionalCurseEquipment, AdditionalDowngradeEquippedWeaponOrShield,
        KingSlimeSkill, MotherSlimeSkill, CrystalHeal, CrystalHealAndCurePoison, CrystalSatisfiedAndElixir,
        CrystalHealHpAndSatiety, CrystalHealAndWarp, CrystalHealHpAndElixir, CrystalAttackFront1,
        CrystalAttackFront3, CrystalSuccessiveAttack, CrystalAttackAndWarp, CrystalDestruct,
        CrystalDestructAndHalfSpeed, CrystalShoot3, CrystalThroughShoot3, CrystalAttackFrontForCriticalHit,
        CrystalAttackFront, CrystalFireballThrough, CrystalFireballFront3, CrystalThrust, CrystalIceFront,
        CrystalPercentageDamageInFloor, CrystalAttackFront3AndItemDropProbabilityBonus,
        CrystalAttackAndHalfSpeed, CrystalAroundDamage, CrystalConfusionInRoom, CrystalHalfSpeedInRoom,
        CrystalPersistentPoisonInRoom, CrystalDeepSleepInRoom, CrystalShadowbindInRoom,
        CrystalDirectAttackReflection, CrystalStealItemAndWarp, CrystalWarpStairsRoom,
        CrystalEnemyTransformationInRoom, CrystalEnemyTransformationToTargetInRoom, CrystalRedrawBonusAbility,
        CrystalNoEffectDowngradeEquippedShield, CrystalAttackAndStealItemAndWarp,
        CrystalIncreaseUsageCountForWand, CrystalStealth, CrystalSpark, CrystalBreakTrap, CrystalExpBonus
        """;

    [Fact]
    public void OnlyKnownSkillsDoNothing()
    {
        var idle = Enum.GetValues<SkillType>()
            .Where(type => type != SkillType.None && SkillFactory.Create(new Skill { Id = type }, Owner) is SkillNone)
            .Except(MadeByOthers)
            .Select(type => type.ToString());

        Assert.Equal(Unwritten.Split([',', ' ', '\n'], StringSplitOptions.RemoveEmptyEntries), idle);
    }

    [Fact]
    public void WhatHasNoSkillSaysSo()
    {
        Assert.Equal(SkillType.None, SkillFactory.Create(null, Owner).SkillId);

        var skill = SkillFactory.Create(new Skill { Id = SkillType.Awakening, Values = [1] }, Owner);
        Assert.Equal(SkillType.None, skill.SkillId);
        Assert.Empty(skill.Values);
    }
}
