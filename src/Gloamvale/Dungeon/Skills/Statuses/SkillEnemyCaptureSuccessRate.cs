namespace InGame;

/// <summary>Feed that makes a monster easier to tame.</summary>
public sealed class SkillEnemyCaptureSuccessRate(Skill? skill, SkillOwner skillOwner) : SkillStatusBase(skill, skillOwner)
{
    protected override StatusType StatusType => StatusType.EnemyCaptureSuccessRateUp;

    protected override SkillWays Ways => SkillWays.Hit;
}
