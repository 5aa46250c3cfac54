/*
 * Gives strength back to the user, or to the one hit.
 */
using System.Collections;

namespace InGame;

public sealed class SkillRecoverPower(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    public override IEnumerator Use(CharacterBase sender, MainSystem sys)
    {
        sender.RecoverPower();
        // Others recover too, but only a player gets the message and its wait.
        if (sender is Player)
        {
            yield return sys.EffectMessage(TermDefinition.DungeonPage.SkillRecoverPower);
        }
    }

    public override IEnumerator Hit(CharacterBase sender, CharacterBase target, MainSystem sys) => Use(target, sys);
}
