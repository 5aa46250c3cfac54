namespace InGame;

/// <summary>Feed that tames a monster for certain.</summary>
public sealed class SkillEnemyCaptureSuccessPromise(Skill? skill, SkillOwner skillOwner) : SkillStatusBase(skill, skillOwner)
{
    protected override StatusType StatusType => StatusType.EnemyCaptureSuccessPromise;

    protected override SkillWays Ways => SkillWays.Hit;
}
