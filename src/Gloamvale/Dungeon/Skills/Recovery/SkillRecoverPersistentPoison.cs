/*
 * Takes persistent poison off the user, or off the one hit.
 */
using System.Collections;

namespace InGame;

public sealed class SkillRecoverPersistentPoison(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    public override IEnumerator Use(CharacterBase sender, MainSystem sys)
    {
        // RemoveStatus both acts and answers: on false the skill ends without a message.
        if (sender.RemoveStatus(StatusType.PersistentPoison))
        {
            sys.Msg.RecoverStatus(StatusType.PersistentPoison);
        }

        yield break;
    }

    public override IEnumerator Hit(CharacterBase sender, CharacterBase target, MainSystem sys) => Use(target, sys);
}
