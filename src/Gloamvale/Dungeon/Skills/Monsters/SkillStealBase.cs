using System.Collections;

namespace InGame;

/// <summary>Takes something from the player and is gone.</summary>
public abstract class SkillStealBase(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    protected static IEnumerator RunAway(Enemy thief, MainSystem sys)
    {
        thief.ChangeStrategy(StrategyType.NaiveRunaway);
        return sys.Warp(thief);
    }
}
