/*
 * The ice kind of effect ball gives the base class its sound, its ball and what happens on
 * arrival, where the damage routine starts once the ice has reached DamageFrame.
 */
using System.Collections;
using Pelvane.Gloamvale.ResourceModel;
using PvCommon.Audio;

namespace InGame;

public sealed class ProcIceball : ProcEffectball
{
    private const int DamageFrame = 30;

    protected override IPlayList SeShoot => SoundEffects.EffectIceballThrow;

    public override IEnumerator Hit(
        Player player, CharacterBase target, Func<CharacterBase, IEnumerator> procDamage, MainSystem sys)
    {
        sys.Play(SoundEffects.EffectIceballHit);
        // Held until the damage routine is over, then disposed with the iterator.
        using var ice = SSEffect.GetIce(target);
        ice.Play();
        yield return ice.WaitAnimation(DamageFrame);
        yield return procDamage(target);
    }

    protected override QuarnObject CreateEffectball(Dir dir)
    {
        var ball = SSEffect.GetIceballQuarnObject(default);
        QuarnUtils.Turn(ball, dir);
        return ball;
    }
}
