/*
 * Moves a star from src to dst and drops sparks on the way. PlayMovingStarWithSub runs the star's
 * loop and starts a separate routine on sys for each spark, so that sparks do not hold up the
 * star. Both routines get their object from Create and destroy it in finally, which also covers a
 * routine that is disposed midway.
 */
using System.Collections;
using System.Numerics;

namespace InGame;

/// <summary>The star that leaves a wand. It loses sparks on its way.</summary>
public static class WandStar
{
    private const float SecondsPerCell = 0.0167f * 40 / 2.8f;
    private const float SparkLife = 0.501f;
    private const float SparkInterval = 0.1002f;
    private const float SparkDepth = 0.01f;
    private const int MostDotsAside = 5;

    /// <param name="forwardDir">Where the sparks drift.</param>
    /// <param name="src">Where the star begins.</param>
    /// <param name="dst">Where it ends.</param>
    /// <param name="positionZ">Its depth.</param>
    /// <param name="sys">The run; sparks may outlast the star.</param>
    public static IEnumerator PlayMovingStarWithSub(Dir forwardDir, Vector3 src, Vector3 dst, float positionZ, MainSystem sys)
    {
        var distance = Utils.Distance2D(src, dst);
        var duration = distance / Config.ActualMapChipSize * SecondsPerCell;
        // A spark goes at a third of the star's speed: at about 0.239 seconds per cell, 1 / 0.239
        // / 3 * 0.501 makes about 0.7 of a cell on each axis it moves along. With a distance of 0
        // the loop is skipped and the drift goes unused.
        var drift = Forward(forwardDir) * (distance / duration / 3 * SparkLife);
        var star = Create(Utils.SubstituteZ(src, positionZ));
        try
        {
            var sinceSpark = 0f;
            for (var elapsed = 0f; elapsed < duration;)
            {
                elapsed += Time.DeltaTime;
                sinceSpark += Time.DeltaTime;
                if (sinceSpark >= SparkInterval)
                {
                    // Keeps the remainder, so that late frames do not thin out the sparks: at 0.04
                    // seconds a frame, one comes at 0.12 and 0.0198 is carried over.
                    sinceSpark -= SparkInterval;
                    sys.StartRoutine(PlayMovingSubStar(forwardDir, star.Transform.Position, drift, dst));
                }

                star.Transform.Position = Utils.Lerp(src, dst, elapsed / duration, positionZ);
                yield return null;
            }
        }
        finally
        {
            star.Destroy();
        }
    }

    /// <summary>A spark drifts on beside the star's way, but never past the way's end.</summary>
    private static IEnumerator PlayMovingSubStar(Dir forwardDir, Vector3 position, Vector3 drift, Vector3 end)
    {
        var aside = Vector3.Normalize(Vector3.Cross(Vector3.UnitZ, Forward(forwardDir)));
        var src = position + aside * Utils.Dot2Size(Utils.TemporaryRandomRange(-MostDotsAside, MostDotsAside));
        var spark = Create(src + new Vector3(0, 0, SparkDepth));
        try
        {
            var root = spark.GetComponentInChildren<KinemoraRoot>(true)!;
            root.Play(new KinemoraRequest(root.FindClip("kirakira_2"), Count: 1));
            for (var elapsed = 0f; elapsed < SparkLife && !IsPast(spark.Transform.Position, end, forwardDir);)
            {
                yield return null;
                elapsed += Time.DeltaTime;
                spark.Transform.Position = Utils.Lerp(src, src + drift, elapsed / SparkLife, spark.Transform.Position.Z);
            }
        }
        finally
        {
            spark.Destroy();
        }
    }

    /// <summary>
    /// Compares Y if the direction has a vertical part, else X. Going south, a spark at Y 97 with
    /// the end at 100 gives -3 * -1 = 3 and is past; exactly at the end it is not.
    /// </summary>
    private static bool IsPast(Vector3 position, Vector3 end, Dir forwardDir)
    {
        var forward = Forward(forwardDir);
        var way = position - end;
        return (forward.Y != 0 ? way.Y * forward.Y : way.X * forward.X) > 0;
    }

    /// <summary>
    /// Rows grow downwards but Y grows upwards, hence the minus. A diagonal is longer than 1, so
    /// the sideways vector made from it must be normalized.
    /// </summary>
    private static Vector3 Forward(Dir dir)
    {
        var step = dir.Delta();
        return new Vector3(step.Col, -step.Row, 0);
    }

    private static QuarnObject Create(Vector3 position) =>
        Utils.CreateKinemoraQuarnObject(Global.KinemoraView, BundlePath.GetEffect("shootingmagic"), position);
}
