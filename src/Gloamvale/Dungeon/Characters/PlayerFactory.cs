/*
 * Builds the player character, either fresh for a new run or from a saved record. Both paths meet
 * in the same constructor call: the new-run overload fills a PlayerInterruptionData with starting
 * values, passes it to the restoring overload and then raises the level one step at a time. A
 * value that a restored player takes from its record must therefore be given a starting value here
 * too.
 */
using PvCommon.Randoms;

namespace InGame;

public static class PlayerFactory
{
    private const int InitialSatiety = 100;

    /// <summary>Makes the player of a new run.</summary>
    public static Player Create(
        int saveDataVersion,
        CharacterMaster characterMaster,
        Loc loc,
        MasterGetter masterGetter,
        int level,
        bool isSkinDiving,
        Ability? boostAbility,
        int seed = 0)
    {
        // A master power below 1 is raised to 1, for the current and the maximum value alike.
        var power = Math.Max(1, characterMaster.Power);
        var data = new PlayerInterruptionData
        {
            Loc = loc.ToInterruptionData(),
            Dir = Dir.S,
            Hp = characterMaster.InitialHp,
            MaxHp = characterMaster.InitialHp,
            Satiety = InitialSatiety,
            MaxSatiety = InitialSatiety,
            Power = power,
            MaxPower = power,
            IsSkinDiving = isSkinDiving,
            IdentifiedItemMasterIds = [],
            Sealing = SealType.All,
        };
        var player = Create(saveDataVersion, data, characterMaster, masterGetter, boostAbility);

        // The run's own draws must not depend on where it begins.
        var random = new XorshiftRandom((uint)seed);
        // Level 5 runs this for 2 to 5, so four level-ups; level 1 or lower runs none, and the
        // table's maximum caps the rest.
        for (var next = 2; next <= Math.Min(level, masterGetter.PlayerExpTable.PlayerMaxLevel); next++)
        {
            player.ForceLevelUp(masterGetter.PlayerExpTable, random);
        }

        return player;
    }

    /// <summary>Rebuilds the player of a suspended run; items, equipment and statuses come later.</summary>
    public static Player Create(
        int saveDataVersion, PlayerInterruptionData data, CharacterMaster characterMaster, MasterGetter masterGetter, Ability? boostAbility) =>
        new(saveDataVersion, data, characterMaster, masterGetter, boostAbility, SSCharacter.Create(CharacterType.Player, characterMaster.ImageId));
}
