/*
 * Hands the player to MainSystem's warp to the stairs room; the sender must be a Player.
 */
using System.Collections;

namespace InGame;

public sealed class SkillCrystalWarpStairsRoom(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    public override IEnumerator Use(CharacterBase sender, MainSystem sys) => sys.WarpStairsRoom((Player)sender);
}
