/*
 * Reveals the floor's enemies through MainSystem, then shows a message and waits on its routine.
 * The user has no influence on the result.
 */
using System.Collections;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

public sealed class SkillRevealFloorEnemyAll(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    public override IEnumerator Use(CharacterBase sender, MainSystem sys)
    {
        sys.Play(SoundEffects.EffectGoodness2);
        sys.RevealFloorEnemyAll();
        yield return sys.EffectMessage(TermDefinition.DungeonPage.SkillRevealFloorEnemyAll);
    }
}
