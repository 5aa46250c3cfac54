namespace InGame;

public sealed class SkillDoubleSpeed(Skill? skill, SkillOwner skillOwner) : SkillStatusBase(skill, skillOwner)
{
    protected override StatusType StatusType => StatusType.DoubleSpeed;

    public override bool IsEffective(CharacterBase target) => !target.IsStatus(StatusType);

    /// <summary>A monster gains from it in this turn already, but never on a player who is just as fast.</summary>
    protected override void OnApplied(CharacterBase target, MainSystem sys)
    {
        if (target is not Enemy)
        {
            return;
        }

        if (sys.Player.IsStatus(StatusType.DoubleSpeed))
        {
            target.SetActCount(1);
        }
        else
        {
            target.GrantActCount(1);
        }
    }
}
