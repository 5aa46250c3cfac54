/*
 * Exchanges the hit points of the sender and its target, unless they are the same character or the
 * target's guard holds. Hit picks the outcome, and Swap plays rings around both, then removes them
 * before the values change.
 */
using System.Collections;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

public sealed class SkillSwapHp(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    public override IEnumerator Hit(CharacterBase sender, CharacterBase target, MainSystem sys)
    {
        if (sender == target)
        {
            yield return sys.MessageWithWait(TermDefinition.DungeonPage.NothingHappened);
        }
        else
        {
            yield return target.Guard(AbilityType.NoEffectSwapHp, sys.Random)
                ? EffectPopupResist(target, sys)
                : Swap(sender, target, sys);
        }
    }

    private static IEnumerator Swap(CharacterBase sender, CharacterBase target, MainSystem sys)
    {
        using (var rings = new SwapRings(sender, SSEffect.GetExchange))
        using (new SwapRings(target, SSEffect.GetExchange))
        {
            sys.Play(SoundEffects.EffectExchange);
            yield return rings.WaitAnimation();
        }

        sys.Msg.SwapHp(sender, target);
        // Both values are read before either is written: with 30 and 80 the sender is handed 80
        // and the target 30, not 80 twice.
        var (senderHp, targetHp) = (sender.Hp, target.Hp);
        sender.SwapHp(targetHp);
        target.SwapHp(senderHp);
        yield return new WaitForSeconds(0.6f);
    }
}
