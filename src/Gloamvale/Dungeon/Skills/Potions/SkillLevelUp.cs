/*
 * Raises a player below the highest level of the experience table; others get the message that it
 * doesn't work. Hit passes the target to Use as the sender, so whoever is hit gains the level.
 */
using System.Collections;

namespace InGame;

/// <summary>The act that uses it tells of the new level.</summary>
public sealed class SkillLevelUp(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    public override IEnumerator Use(CharacterBase sender, MainSystem sys)
    {
        var expTable = sys.MasterGetter.PlayerExpTable;
        if (sender is Player player && player.LevelValue < expTable.PlayerMaxLevel)
        {
            player.ForceLevelUp(expTable, sys.Random);
        }
        else
        {
            yield return LogNotWorking(sys);
        }
    }

    public override IEnumerator Hit(CharacterBase sender, CharacterBase target, MainSystem sys) => Use(target, sys);
}
