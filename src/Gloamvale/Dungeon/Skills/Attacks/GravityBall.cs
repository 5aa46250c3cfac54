using System.Collections;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

/// <summary>A ball of darkness closes around somebody.</summary>
internal static class GravityBall
{
    private const int DamageFrame = 50;

    /// <summary>The damage is made at the moment of the hit.</summary>
    public static IEnumerator Strike(CharacterBase target, Func<IEnumerator> damage, MainSystem sys, float scale = 0.6f)
    {
        using var ball = SSEffect.GetGravityBall(target.ActualPosition);
        ball.SetScale(scale);
        ball.Play();
        sys.Play(SoundEffects.EnemyGravityAttack);
        yield return ball.WaitAnimation(DamageFrame);
        yield return sys.Parallel(damage(), Vanish(ball));
    }

    private static IEnumerator Vanish(SSEffectObject ball)
    {
        yield return ball.WaitAnimation();
        ball.SetAlpha(0);
    }
}
