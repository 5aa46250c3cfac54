/*
 * This is the burning kind of effect ball: it supplies the sound, the ball and the flames on
 * arrival, while the base class does the throw and the flight. Shoot ends in Hit at the first
 * monster, whereas ShootThroughAnimation flies on to the wall and never calls Hit.
 */
using System.Collections;
using Pelvane.Gloamvale.ResourceModel;
using PvCommon.Audio;

namespace InGame;

/// <param name="effectLevel">0 burns small, anything else large.</param>
public sealed class ProcFireball(int effectLevel) : ProcEffectball
{
    private const int DamageFrame = 20;

    protected override IPlayList SeShoot => SoundEffects.EnemyFireBreath;

    /// <summary>Makes the burning ball, turned to its way.</summary>
    public static QuarnObject CreateFireball(Dir dir)
    {
        // Whoever calls this owns the ball and has to destroy it; ShootAnimation does so for those
        // it makes.
        var ball = SSEffect.GetFireQuarnObject(default);
        var root = ball.GetComponentInChildren<KinemoraRoot>(true)!;
        root.Play(new KinemoraRequest(root.FindClip("fireball")));
        QuarnUtils.Turn(ball, dir);
        return ball;
    }

    /// <summary>Throws it to the wall, through everybody; the caller deals the damage.</summary>
    public IEnumerator ShootThroughAnimation(Player player, MainSystem sys)
    {
        player.PlayThrow(player.Dir);
        yield return player.WaitAnimation(7);
        sys.Play(SeShoot);
        yield return Fly(player, sys.FindFrontWall(player.Loc, player.Dir).ToPosition(), player.Dir, sys);
    }

    public override IEnumerator Hit(
        Player player, CharacterBase target, Func<CharacterBase, IEnumerator> procDamage, MainSystem sys)
    {
        // The flames are disposed only when the routine ends, so they last until procDamage has
        // finished.
        using var fire = SSEffect.GetFire(target, effectLevel);
        fire.Play();
        sys.Play(SoundEffects.EffectFire);
        // Damage waits until the flames reach this frame, so they are seen before the hit.
        yield return fire.WaitAnimation(DamageFrame);
        yield return procDamage(target);
    }

    protected override QuarnObject CreateEffectball(Dir dir) => CreateFireball(dir);
}
