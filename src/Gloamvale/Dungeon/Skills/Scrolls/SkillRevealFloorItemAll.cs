/*
 * Asks MainSystem to reveal the floor's items, then yields the message's routine. Only Use is
 * overridden, so a hit does nothing.
 */
using System.Collections;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

public sealed class SkillRevealFloorItemAll(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    public override IEnumerator Use(CharacterBase sender, MainSystem sys)
    {
        sys.Play(SoundEffects.EffectGoodness2);
        sys.RevealFloorItemAll();
        yield return sys.EffectMessage(TermDefinition.DungeonPage.SkillRevealFloorItemAll);
    }
}
