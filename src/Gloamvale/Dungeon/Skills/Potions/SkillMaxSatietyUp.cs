/*
 * Raises the maximum satiety by a random draw. Hit passes its target to Use.
 */
using System.Collections;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

public sealed class SkillMaxSatietyUp(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    public override IEnumerator Use(CharacterBase sender, MainSystem sys)
    {
        sys.Play(SoundEffects.EffectGoodness);
        var gain = DrawGain(sys);
        // Names the draw itself and goes out before the raise, so it doesn't show how far the
        // maximum really moves.
        sys.MessageFormat(TermDefinition.DungeonPage.SkillMaxSatietyUpFormat, MessageManager.MessageHeal(gain));
        sender.IncreaseMaxSatiety(gain);
        // Makes the method an iterator: nothing above runs until the routine is first advanced.
        yield break;
    }

    public override IEnumerator Hit(CharacterBase sender, CharacterBase target, MainSystem sys) => Use(target, sys);
}
