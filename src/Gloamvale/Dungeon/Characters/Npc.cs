/*
 * Builds a friendly character on the enemy class: it yields no experience, gets one act each turn,
 * and answers yes to whatever ability it is asked about.
 */
namespace InGame;

/// <summary>Somebody friendly who is met in a dungeon.</summary>
public sealed class Npc : Enemy
{
    internal Npc(string name, EnemyInterruptionData data, EnemyMaster master, GameSettingMasterDungeon settingMaster, SSCharacter ssCharacter)
        : base(data, null, master, settingMaster, ssCharacter, default) => Name = name;

    public override string Name { get; }

    public override bool IsQuad => false;

    public override int Exp => 0;

    public override bool HasAbility(AbilityType abilityType) => true;

    public override void OnTurnStart() => ActCount = 1;
}
