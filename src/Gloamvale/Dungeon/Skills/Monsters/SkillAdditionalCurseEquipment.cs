/*
 * Curses the equipment of a player through Proc.CurseEquipment as an additional skill, and does
 * nothing to any other target.
 */
using System.Collections;

namespace InGame;

public sealed class SkillAdditionalCurseEquipment(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    public override bool IsAdditional => true;

    public override IEnumerator Apply(Enemy sender, CharacterBase target, MainSystem sys) =>
        target is Player player ? Proc.CurseEquipment(player, sys) : Nothing();
}
