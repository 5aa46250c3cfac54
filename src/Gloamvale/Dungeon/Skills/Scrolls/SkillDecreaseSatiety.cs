/*
 * Takes Value1 of satiety from the user, with a sound and a message. Hit keeps the base's empty
 * routine, so striking somebody with it changes nothing.
 */
using System.Collections;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

public sealed class SkillDecreaseSatiety(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    public override IEnumerator Use(CharacterBase sender, MainSystem sys)
    {
        sys.Play(SoundEffects.PlayerHungry);
        sender.DecreaseSatiety(Value1);
        sys.Message(TermDefinition.DungeonPage.SkillDecreaseSatiety);
        yield break;
    }
}
