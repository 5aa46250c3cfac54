/*
 * Feeds the user by the food's satiety value, then waits half a second. The feeding is a static
 * step, so that other skills can share it.
 */
using System.Collections;

namespace InGame;

public sealed class SkillBread(Skill? skill, SkillOwner skillOwner) : SkillFood(skill, skillOwner)
{
    public static void RecoverySatiety(CharacterBase sender, MainSystem sys, int satietyValue)
    {
        // Must come before the message, which reads the new satiety.
        sender.IncreaseSatiety(satietyValue);
        sys.Msg.EatFood(sender.Satiety, sender.MaxSatiety);
    }

    public override IEnumerator Use(CharacterBase sender, MainSystem sys)
    {
        RecoverySatiety(sender, sys, SatietyValue);
        yield return new WaitForSeconds(0.5f);
    }
}
