using System.Collections;

namespace InGame;

/// <summary>Nobody on the floor sleeps on.</summary>
public sealed class SkillAlert(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    public override IEnumerator Use(CharacterBase sender, MainSystem sys)
    {
        foreach (var enemy in sys.GetEnemies())
        {
            enemy.RemoveStatusSleepFamily();
        }

        yield break;
    }
}
