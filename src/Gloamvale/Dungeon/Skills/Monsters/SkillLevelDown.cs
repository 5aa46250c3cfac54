/*
 * Forces a player's level down and adds the result to the sender's experience bonus. The cast and
 * the lowering effect play in any case, and the target is checked afterwards.
 */
using System.Collections;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

/// <summary>Drains experience, which whoever defeats the monster gets back.</summary>
public sealed class SkillLevelDown(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    private const int HitFrame = 12;

    public override IEnumerator Apply(Enemy sender, CharacterBase target, MainSystem sys)
    {
        sys.Play(SoundEffects.EnemyDemonLevelDown);
        yield return sender.StartSkill(HitFrame);
        yield return sys.Parallel(SSEffect.Lower(target), sender.RestoreWalkAnimation());
        // A player on level 1 can't sink further and gets the same message as a target that isn't
        // a player.
        if (target is not Player { LevelValue: > 1 } player)
        {
            yield return LogNotWorking(sys);
            yield break;
        }

        sender.IncreaseExpBonus(player.ForceLevelDown(sys.MasterGetter.PlayerExpTable, sys.Random));
        // LevelValue is read after the drain, so the message tells the new level.
        sys.MessageFormat(TermDefinition.DungeonPage.SkillLevelDownFormat, player.Name, player.LevelValue);
        sys.Play(SoundEffects.EffectSleep);
        yield return new WaitForSeconds(0.5f);
    }
}
