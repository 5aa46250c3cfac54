/*
 * Reveals the minimap through MainSystem, without regard to who the user is. Message gives no
 * routine to wait for here, so a fixed half second follows.
 */
using System.Collections;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

public sealed class SkillDisplayMinimap(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    public override IEnumerator Use(CharacterBase sender, MainSystem sys)
    {
        sys.Play(SoundEffects.EffectGoodness2);
        sys.RevealMinimap();
        sys.Message(TermDefinition.DungeonPage.SkillDisplayMinimap);
        yield return new WaitForSeconds(0.5f);
    }
}
