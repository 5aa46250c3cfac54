using System.Runtime.CompilerServices;
using PvCommon.Audio;

namespace Pelvane.Gloamvale.ResourceModel;

/// <summary>All sound effects of the game. Where one stands for another, playing one cuts off the other.</summary>
public static class SoundEffects
{
    public const string RootPath = "SoundEffects/";
    public const float Volume = 0.8f;

    public static IPlayList PlayerDamage { get; } = Create("damage02");

    public static IPlayList PlayerEquipment { get; } = Create("player-equipment");

    public static IPlayList PlayerRemoveEquipment { get; } = Create("player-equipment");

    public static IPlayList PlayerEquipAccessories { get; } = Create("player-equipment");

    public static IPlayList PlayerRemoveAccessories { get; } = Create("player-equipment");

    public static IPlayList PlayerAttackMiss { get; } = Create("miss");

    public static IPlayList PlayerArrowMiss => PlayerAttackMiss;

    public static IPlayList PlayerThrowItemMiss => PlayerAttackMiss;

    public static IPlayList PlayerMagicalAttack { get; } = Create("confuse");

    public static IPlayList PlayerPickUpItem { get; } = Create("se_takeitem");

    public static IPlayList PlayerPickUpGold { get; } = Create("se_takeitem");

    public static IPlayList PlayerEating { get; } = Create("player-eating");

    public static IPlayList PlayerThrow { get; } = Create("player-throw");

    public static IPlayList PlayerLevelUp { get; } = Create("levelup");

    public static IPlayList PlayerDie { get; } = Create("player-die");

    public static IPlayList PlayerSwallowing { get; } = Create("swallowing-1");

    public static IPlayList PlayerWand { get; } = Create("magic02");

    public static IPlayList PlayerMagic { get; } = Create("magic02");

    public static IPlayList PlayerHungry { get; } = Create("hungry-1");

    public static IPlayList PlayerShotArrow { get; } = Create("player-shot-arrow");

    public static IPlayList PlayerWeaponSwing { get; } = Create("sword-gesture1");

    public static IPlayList PlayerStepping { get; } = Create("player-stepping", loops: LoopCount.Infinity);

    public static IPlayList PlayerDisplayItemWindow { get; } = Create("ItemWindow");

    public static IPlayList PlayerRevive { get; } = Create("player-revive");

    public static IPlayList PlayerEquipmentCursed { get; } = Create("player-equipment-cursed");

    public static IPlayList PlayerDungeonExit { get; } = Create("player-dungeon-exit");

    public static IPlayList PlayerTrip { get; } = Create("player-trip");

    public static IPlayList PlayerWaveWand { get; } = Create("fairy-skill");

    public static IPlayList CrystalInvoke { get; } = Create("crystal-invoke");

    public static IPlayList CrystalAttackFront3 { get; } = Create("crystal-attack-front3");

    public static IPlayList CrystalAttackFront1_3 { get; } = Create("crystal-attack-front1-3");

    public static IPlayList EnemyDamage { get; } = Create("damage01");

    public static IPlayList EnemyDie { get; } = Create("enemy-die");

    public static IPlayList EnemyAttackSwing { get; } = Create("sword-gesture1");

    public static IPlayList EnemyBodyAttack { get; } = Create("slime1");

    public static IPlayList EnemyAttackMiss { get; } = Create("miss");

    public static IPlayList EnemyArrowMiss => PlayerAttackMiss;

    public static IPlayList EnemyShotArrow { get; } = Create("player-shot-arrow");

    public static IPlayList EnemyFireBreath { get; } = Create("magic-flame1");

    public static IPlayList EnemyGravityAttack { get; } = Create("enemy-gravity-attack");

    public static IPlayList EnemyBeamAttack1 { get; } = Create("enemy-beam-attack1");

    public static IPlayList EnemyBeamAttack2 { get; } = Create("enemy-beam-attack2");

    public static IPlayList EnemySteal { get; } = Create("enemy-steal");

    public static IPlayList EnemyMimic { get; } = Create("enemy-mimic");

    public static IPlayList EnemyDevilTransform { get; } = Create("devil-transform");

    public static IPlayList EnemyCriticalDamage { get; } = Create("critical-hit");

    public static IPlayList EnemyBabyDragonFireBreath { get; } = Create("baby-dragon-fire-breath");

    public static IPlayList EnemyBabyDragonFireHit { get; } = Create("baby-dragon-fire-hit");

    public static IPlayList EnemyDivide { get; } = Create("enemy-divide");

    public static IPlayList EnemyBossDeath { get; } = Create("boss-death");

    public static IPlayList EnemyDevilAdvent { get; } = Create("devil-advent");

    public static IPlayList EnemyDevilAdventPre { get; } = Create("devil-advent-pre");

    public static IPlayList EnemyFairySkill { get; } = Create("fairy-skill");

    public static IPlayList EnemySuccubusSkill { get; } = Create("succubus-skill");

    public static IPlayList EnemyStatusSkillAttackHit { get; } = Create("confuse");

    public static IPlayList EnemyHealSkill { get; } = Create("effect-heal-enemy");

    public static IPlayList EnemyRustSkill { get; } = Create("rustslime-skill");

    public static IPlayList EnemyDemonLevelDown { get; } = Create("demon-leveldown");

    public static IPlayList EnemySlimeFusion { get; } = Create("slime-fusion");

    public static IPlayList EnemyMagicReflection { get; } = Create("effect-reflection");

    public static IPlayList EnemyTame => PlayerRevive;

    public static IPlayList EffectCure { get; } = Create("effect-cure");

    public static IPlayList EffectWarp { get; } = Create("warp");

    public static IPlayList EffectBlast { get; } = Create("blast");

    public static IPlayList EffectSleep { get; } = Create("effect-sleep");

    public static IPlayList EffectSpike { get; } = Create("spike");

    public static IPlayList EffectPitfall { get; } = Create("fall03");

    public static IPlayList EffectAlert { get; } = Create("effect-alert");

    public static IPlayList EffectSummon { get; } = Create("teleport01");

    public static IPlayList EffectTransformation { get; } = Create("effect-transformation");

    public static IPlayList EffectGoodness { get; } = Create("effect-goodness");

    public static IPlayList EffectGoodness2 { get; } = Create("effect-goodness2");

    public static IPlayList EffectEyeWash { get; } = Create("effect-goodness2");

    public static IPlayList EffectRemoveCurse { get; } = Create("effect-goodness2");

    public static IPlayList EffectBadness { get; } = Create("effect-badness");

    public static IPlayList EffectBadness2 { get; } = Create("magic03");

    public static IPlayList EffectFire { get; } = Create("fire");

    public static IPlayList EffectLightning { get; } = Create("lightning");

    public static IPlayList EffectAutoEscapeDungeon { get; } = Create("player-dungeon-exit");

    public static IPlayList EffectOpenTreasureBox { get; } = Create("effect-open-treasure");

    public static IPlayList EffectMoneyCheckOut { get; } = Create("money-checkout");

    public static IPlayList EffectEmptyAction { get; } = Create("effect-empty-action");

    public static IPlayList EffectStatusBlindness { get; } = Create("status-effect-blindness");

    public static IPlayList EffectStatusConfusion { get; } = Create("status-effect-confusion");

    public static IPlayList EffectStatusDeepSleep { get; } = Create("status-effect-deepsleep");

    public static IPlayList EffectStatusInvincible { get; } = Create("status-effect-invincible");

    public static IPlayList EffectStatusLower { get; } = Create("status-effect-lower");

    public static IPlayList EffectStatusPoison { get; } = Create("status-effect-poison");

    public static IPlayList EffectStatusRise { get; } = Create("status-effect-rise");

    public static IPlayList EffectStatusSeal { get; } = Create("status-effect-seal");

    public static IPlayList EffectHitPotion { get; } = Create("effect-hit-potion");

    public static IPlayList EffectReplacement { get; } = Create("effect-replacement", volume: 0.4f);

    public static IPlayList EffectExchange { get; } = Create("effect-exchange");

    public static IPlayList EffectIceballHit { get; } = Create("effect-iceball-hit");

    public static IPlayList EffectIceballThrow { get; } = Create("effect-iceball-throw");

    public static IPlayList EffectPersistentPoisonDamage => EnemyDamage;

    public static IPlayList EffectPlayerPowerDamage => EnemyDamage;

    public static IPlayList EffectResist => EffectEmptyAction;

    public static IPlayList SystemFloorTransition { get; } = Create("system-floor-transition");

    public static IPlayList SystemSelect { get; } = Create("system_cancel");

    public static IPlayList SystemVictory { get; } = Create("victory");

    public static IPlayList SystemOk { get; } = Create("system_ok");

    public static IPlayList SystemCancel { get; } = Create("system_cancel");

    public static IPlayList SystemOpenDialog { get; } = Create("system-open-dialog");

    public static IPlayList? SystemUnlock => null;

    public static IPlayList? SystemMoveItem => null;

    public static IPlayList ExpeditionStart { get; } = Create("warp");

    public static IPlayList? ExpeditionFinish => null;

    public static IPlayList ExpeditionResultNormal { get; } = Create("victory");

    public static IPlayList ExpeditionResultRare { get; } = Create("victory");

    public static IPlayList DramaPageSend { get; } = Create("page-send");

    public static IPlayList CrystalStairsAppearance { get; } = Create("crystal-stairs-appearance");

    public static IPlayList Cat1 { get; } = Create("cat_1");

    public static IPlayList Cat2 { get; } = Create("cat_2");

    public static IPlayList Cat3 { get; } = Create("cat_3");

    private static PlayList Create(string file, float volume = Volume, LoopCount? loops = null, [CallerMemberName] string name = "") => new(AudioCategories.SoundEffect)
    {
        Name = name,
        Tracks = { new Track(RootPath + file, volume, TimeSpan.Zero, loops ?? LoopCount.Once) },
    };
}
