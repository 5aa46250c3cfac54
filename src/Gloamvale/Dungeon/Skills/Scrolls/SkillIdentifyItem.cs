namespace InGame;

/// <summary>Asks for an item; the act that reads the scroll identifies it.</summary>
public sealed class SkillIdentifyItem(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    public override SkillExecuteType SkillExecuteType => SkillExecuteType.TargetSelection;
}
