namespace InGame;

public enum SkillExecuteType
{
    Normal = 0,

    /// <summary>The player chooses an item that it is used on.</summary>
    TargetSelection = 1,
}
