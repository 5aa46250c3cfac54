using System.Collections;
using System.Numerics;
using PvCommon.Audio;

namespace InGame;

/// <summary>A ball of magic that the player throws along a line.</summary>
public abstract class ProcEffectball
{
    private const int ThrowFrame = 7;
    private const int RestoreFrame = 16;
    private const float Speed = 650;

    // From north clockwise, in cells: where the ball leaves the hand, and how high it hits.
    private static readonly (float X, float Y, float EndY)[] Offsets =
    [
        (0, 0.8f, 0), (0.3f, 0.3f, 0.3f), (0.7f, 0.2f, 0.2f), (0.4f, -0.3f, 0.1f),
        (0, -0.4f, 0), (-0.4f, -0.3f, 0.1f), (-0.7f, 0.2f, 0.2f), (-0.3f, 0.3f, 0.3f),
    ];

    /// <summary>The sound of the throw.</summary>
    protected abstract IPlayList SeShoot { get; }

    /// <summary>Throws it at the first monster in a line, which it damages as the caller says; else it ends at the wall.</summary>
    public IEnumerator Shoot(Player player, Dir effectDir, Func<CharacterBase, IEnumerator> procDamage, MainSystem sys)
    {
        sys.Play(SeShoot);
        player.PlayThrow(player.Dir);
        yield return player.WaitAnimation(ThrowFrame);
        var line = sys.FindFrontEnemy(player.Loc, effectDir, int.MaxValue);
        var aim = line.Target is { IsQuad: false } single ? single.Position : line.DestinationLoc.ToPosition();
        yield return Fly(player, aim, effectDir, sys);
        if (line.Target is { } target)
        {
            yield return Hit(player, target, procDamage, sys);
        }
    }

    /// <summary>Only the flight.</summary>
    public IEnumerator ShootAnimation(Vector3 start, Vector3 end, Dir dir)
    {
        var ball = CreateEffectball(dir);
        try
        {
            yield return CAction.Move(ball, Utils.Distance2D(start, end) / Speed, start, end);
        }
        finally
        {
            ball.Destroy();
        }
    }

    /// <summary>What happens on arrival.</summary>
    public abstract IEnumerator Hit(
        Player player, CharacterBase target, Func<CharacterBase, IEnumerator> procDamage, MainSystem sys);

    /// <summary>Makes the ball, turned to its way.</summary>
    protected abstract QuarnObject CreateEffectball(Dir dir);

    /// <summary>Throws it from the hand, and takes the hand back.</summary>
    protected IEnumerator Fly(Player player, Vector3 aim, Dir effectDir, MainSystem sys)
    {
        var (start, end) = GetEndPositions(player.Position, aim, player.Dir);
        yield return sys.Parallel(
            player.RestoreWalkAnimation(RestoreFrame), ShootAnimation(start, Utils.ClampInScreen(start, end), effectDir));
    }

    private static (Vector3 Start, Vector3 End) GetEndPositions(Vector3 src, Vector3 dst, Dir dir)
    {
        var (x, y, endY) = Offsets[(int)dir];
        return (src + new Vector3(x, y, 0) * Config.ActualMapChipSize, dst + new Vector3(0, endY, 0) * Config.ActualMapChipSize);
    }
}
