using System.Collections;

namespace InGame;

/// <summary>Does what one of several items does.</summary>
public sealed class SkillFireOrDoubleSpeed(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    public override IEnumerator Hit(CharacterBase sender, CharacterBase target, MainSystem sys)
    {
        if (Values.Length > 0 && sys.MasterGetter.FindItemMaster(Values.Choose(sys.Random)) is { } itemMaster)
        {
            yield return SkillFactory.Create(itemMaster.Skill, Owner).Hit(sender, target, sys);
        }
    }
}
