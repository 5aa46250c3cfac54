using System.Collections;
using System.Numerics;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

/// <summary>Takes off what the player wears, cursed or not.</summary>
public sealed class SkillRemoveEquipment(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    private const int PullFrame = 16;

    public override IEnumerator Use(CharacterBase sender, MainSystem sys)
    {
        using var remover = SSEffect.GetRemover(sender.ActualPosition - new Vector3(0, Utils.Dot2Size(2), 0));
        remover.Play();
        sys.Play(SoundEffects.EffectBadness);
        yield return remover.WaitAnimation(PullFrame);
        yield return sender.ActionDamage(sender.Dir, isWakeUpDeepSleep: false);
        if (sender is Player player && player.RemoveEquipmentForce())
        {
            sys.Message(TermDefinition.DungeonPage.SkillRemoveEquipment);
        }

        yield return remover.WaitAnimation();
    }
}
