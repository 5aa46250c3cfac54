/*
 * Lays a trail of flames from a monster's mouth to just past its target and takes it away again.
 * Spread walks the way in growing steps and puts each flame it creates into the queue, and GoOut
 * empties that queue from the oldest on. Dispose destroys whatever is still queued, so it also
 * cleans up after a breath that was cut short.
 */
using System.Collections;
using System.Numerics;

namespace InGame;

/// <summary>Flames that a monster breathes. They grow and spread, and go out in the same order.</summary>
internal sealed class Flames : IDisposable
{
    private const string Path = "Kinemora/effect_specials/effect_firebreath_Control";

    private const float StartScale = 0.5f;
    private const float ScaleStep = 0.2f;
    private const float StraightStepGrowth = 2;
    private const float DiagonalStepGrowth = 0.7f;
    private const int FallingSteps = 3;

    private readonly Queue<QuarnObject> _flames = [];

    /// <summary>Those too far away from the target to be seen cost no time.</summary>
    public IEnumerator Spread(Enemy sender, CharacterBase target)
    {
        var chip = Config.ActualMapChipSize;
        var (src, dst) = (sender.Loc.ToPosition(), target.Loc.ToPosition());
        // Sender and target must stand on different cells. Otherwise both signs are 0, no axis is
        // ever passed and the loop doesn't end.
        var way = (target.Loc - sender.Loc).Sign();
        var (x, y) = (way.Col, -way.Row);
        var (isLevel, isDiagonal, isSouth) = (y == 0, x != 0 && y != 0, y < 0);

        var flame = sender.ActualPosition + GetMouth(x, y) * chip;
        flame.Z = (isLevel ? 1 : sender.PositionZ) + (y > 0 ? 0.001f : 0);
        var stepLength = chip / 5;
        // The factor 0.8 shortens just the first step to the southeast or southwest, since step is
        // set anew at the end of each round.
        var step = new Vector3(x, y, 0) * stepLength * (isSouth && isDiagonal ? 0.8f : 1);
        var scale = StartScale;
        var isLast = false;
        for (var count = 0; ; count++)
        {
            if (Utils.Distance2D(flame, dst) <= Utils.GameScreenRadius())
            {
                _flames.Enqueue(Create(flame, scale));
                yield return new WaitForSeconds(0.02f);
            }

            flame += step with { Z = 0.001f * y };
            // Level flames sink from the height of the mouth until they reach the sender's own
            // height. Southward ones drop a little more during the first three steps.
            if ((isLevel && flame.Y > src.Y) || (isSouth && count < FallingSteps))
            {
                flame.Y -= chip / 7;
            }

            if (isLast)
            {
                yield break;
            }

            // Checked after the move, so one more flame is still created beyond the target before
            // the loop ends.
            isLast = (y != 0 && IsPast(src.Y, dst.Y, flame.Y)) || (x != 0 && IsPast(src.X, dst.X, flame.X));
            // Gives 0.5, 0.7, 0.9 and then 1.
            scale = Math.Min(1, scale + ScaleStep);
            stepLength = Math.Min(chip / 3, stepLength + (isDiagonal ? DiagonalStepGrowth : StraightStepGrowth));
            step = new Vector3(x, y, 0) * stepLength;
        }
    }

    public IEnumerator GoOut()
    {
        yield return new WaitForSeconds(0.3f);
        while (_flames.TryDequeue(out var flame))
        {
            flame.Destroy();
            yield return new WaitForSeconds(0.004f);
        }
    }

    public void Dispose()
    {
        foreach (var flame in _flames)
        {
            flame.Destroy();
        }
    }

    /// <summary>Where the flames begin, in cells from the sprite's place.</summary>
    private static Vector3 GetMouth(int x, int y) => y switch
    {
        0 => new Vector3(0.75f * x, 0.2f, 0),
        < 0 when x != 0 => new Vector3(0.5f * x, y / 3f + 0.2f, 0),
        _ => new Vector3(0.5f * x, y / 3f, 0),
    };

    /// <summary>
    /// From 0 to 100, a value of 110 gives 100 * -10 and is past, while 100 gives 0 and isn't. The
    /// product works in both directions.
    /// </summary>
    private static bool IsPast(float src, float dst, float value) => (dst - src) * (dst - value) < 0;

    private static QuarnObject Create(Vector3 position, float scale)
    {
        var flame = Utils.CreateKinemoraQuarnObject(Global.KinemoraView, Path, position);
        flame.Transform.LocalScale *= new Vector3(scale, scale, 1);
        return flame;
    }
}
