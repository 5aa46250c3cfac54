/*
 * Runs the inherited cure to its end, including a possible rise of the maximum hit points, and
 * then takes Value2 of satiety from a player. Anybody else only gets the cure.
 */
using System.Collections;

namespace InGame;

/// <summary>Heals, but makes the player hungry.</summary>
public sealed class SkillCureHpAndHunger(Skill? skill, SkillOwner skillOwner) : SkillCure(skill, skillOwner)
{
    protected override IEnumerator Cure(CharacterBase target, MainSystem sys)
    {
        yield return base.Cure(target, sys);
        if (target is Player)
        {
            yield return new WaitForSeconds(0.5f);
            target.DecreaseSatiety(Value2);
            sys.Message(TermDefinition.DungeonPage.SkillDecreaseSatiety);
        }
    }
}
