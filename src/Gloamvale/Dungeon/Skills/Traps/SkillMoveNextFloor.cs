using System.Collections;

namespace InGame;

/// <summary>Whoever steps on it falls through the floor.</summary>
public sealed class SkillMoveNextFloor(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    public override bool IsMoveNextFloorRequested => true;

    public override IEnumerator Use(CharacterBase sender, MainSystem sys)
    {
        yield return sender.ActionDamage(sender.Dir, isWakeUpDeepSleep: false);
        sender.Visible = false;
        yield return new WaitForSeconds(1);
    }
}
