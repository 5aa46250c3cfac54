/*
 * Moves objects, characters and arrows over time, mostly as coroutines that do nothing until they
 * are stepped. Cells are first turned into positions; then a callback given to CAction.Run, or a
 * loop over Time.DeltaTime, sets the position frame by frame. The walk also hands the new cell to
 * UpdateLoc at its end, while the other movements leave the cell alone.
 */
using System.Collections;
using System.Numerics;

namespace InGame;

/// <summary>The timed movements that know cells, characters and arrows. They change only what is seen.</summary>
public static class CActionExtensions
{
    /// <summary>
    /// Speeds are in position units per second, so a distance divided by one gives seconds.
    /// </summary>
    private const float ArrowSpeed = 1100;
    private const float WalkingSpeed = 290;
    private const float WarpDuration = 0.5f;

    // In parts of the longest way aside.
    private static readonly float[] DeathShakes = [1, 2, 0, -2, 0, 0.5f, 0, -0.5f, 0, 0.25f, 0];

    extension(CAction)
    {
        public static IEnumerator Move(QuarnObject obj, Loc fm, Loc to)
        {
            var (src, dst) = (fm.ToPosition(), to.ToPosition());
            // This method is no iterator, so distance and duration are fixed at the call, not at
            // the first step.
            return CAction.Move(obj, Vector3.Distance(src, dst) / (fm.IsDiagonal(to) ? Config.DiagonalMoveSpeed : Config.MoveSpeed), src, dst);
        }

        public static IEnumerator Move(CharacterBase character, float duration, Vector3 dst)
        {
            // Read once, so each frame interpolates from the same start and not from the position
            // already moved.
            var src = character.Position;
            yield return CAction.Run(duration, elapsed => character.Position = Utils.Lerp(src, dst, elapsed / duration, dst.Z));
            // Sets the exact destination, whatever elapsed time the last callback received.
            character.Position = dst;
        }

        public static IEnumerator MoveWithEase(CharacterBase character, float duration, Vector3 dst, EaseType easeType)
        {
            var src = character.Position;
            yield return CAction.Run(duration, elapsed => character.Position = CAction.Ease(easeType, src, dst, elapsed / duration, dst.Z));
        }

        /// <summary>Walks a character to another cell; the camera follows the player. Cut short, it still gets there.</summary>
        public static IEnumerator MoveCharacterWithSyncCamera(CharacterBase character, Loc fm, Loc to, CancellationToken ct)
        {
            character.PlayWalk(fm.Toward(to));
            var (src, dst, z) = (fm.ToPosition(), to.ToPosition(), character.PositionZ);
            // The longer axis alone sets the time, so a diagonal step keeps pace with a straight
            // one: 58 across and 58 down take 0.2 seconds, just like 58 across.
            var duration = Math.Max(Math.Abs(dst.X - src.X), Math.Abs(dst.Y - src.Y)) / WalkingSpeed;
            // Cancelling only ends the loop; the lines after it still run. With equal cells the
            // duration is 0 and the loop is skipped, so nothing is divided by 0.
            for (var elapsed = 0f; elapsed < duration && !ct.IsCancellationRequested;)
            {
                elapsed += Time.DeltaTime;
                character.Position = Utils.Lerp(src, dst, elapsed / duration, z);
                (character as Player)?.SyncCameraPosition();
                yield return null;
            }

            character.UpdateLoc(to);
            character.SetPositionZ(z);
        }

        /// <summary>A monster trembles, swells and bursts.</summary>
        public static IEnumerator DeadEnemy(Enemy enemy)
        {
            var position = enemy.Loc.ToPosition();
            // The largest factor, 2, moves the monster about a ninth of a cell.
            var width = Config.ActualMapChipSize / 18;
            enemy.ShowSwelling();
            foreach (var shake in DeathShakes)
            {
                // Each offset counts from the fixed centre, so shakes do not add up, and the
                // closing 0 puts the monster back in the middle.
                enemy.Position = position with { X = position.X + shake * width };
                yield return new WaitForSeconds(0.015f);
            }

            enemy.ShowBurst();
            yield return new WaitForSeconds(0.2f);
            yield return CAction.Lerp(0.24f, 1, 0, enemy.SetAlpha);

            // One that is tamed appears again, in its own shape.
            enemy.EndGesture();
        }

        public static IEnumerator ShootArrow(Vector3 src, Vector3 dst, Dir arrowDir, int arrowImageId)
        {
            var arrow = QuarnUtils.Create(BundlePath.GetArrow(arrowImageId), Global.KinemoraView);
            // The finally block destroys the arrow at the end of the flight, after an exception,
            // or when the enumerator is disposed midway.
            try
            {
                arrow.Transform.Position = src;
                arrow.ScaleBy(0.5f);
                QuarnUtils.Turn(arrow, arrowDir);
                var duration = Vector3.Distance(src, dst) / ArrowSpeed;
                for (var elapsed = 0f; elapsed < duration;)
                {
                    elapsed += Time.DeltaTime;
                    arrow.Transform.Position = Utils.Lerp(src, dst, elapsed / duration, src.Z);
                    yield return null;
                }
            }
            finally
            {
                arrow.Destroy();
            }
        }

        /// <summary>Where an arrow stops: at the near edge of its target, not in the middle.</summary>
        /// <param name="src">Where it leaves the bow.</param>
        /// <param name="way">From the archer's cell to the target's.</param>
        public static Vector3 GetArrowEndPosition(Vector3 src, Loc way)
        {
            var sign = way.Sign();
            // The shares shorten the way: 2 columns to the right become 1.2. Vertically, 3 rows
            // down become 2.4 and 3 rows up become 2.3.
            var (x, y) = sign switch
            {
                { Row: 0 } => (-0.8f * sign.Col, 0),
                { Col: 0 } => (0, sign.Row < 1 ? sign.Row + 0.3f : sign.Row - 0.4f),
                _ => (-0.6f * sign.Col, 0.5f * sign.Row),
            };
            // The row is subtracted because a greater row lies at a smaller Y.
            return src + new Vector3(way.Col + x, y - way.Row, 0) * Config.ActualMapChipSize;
        }

        /// <summary>Lifts a character out of the view.</summary>
        public static IEnumerator Warp(CharacterBase character)
        {
            var src = character.Position;
            // The character stays one view height up when this ends, so the caller has to place it
            // again.
            yield return CAction.Run(WarpDuration, elapsed => character.Position = new Vector3(
                src.X, UTween.Ease(EaseType.InCubic, src.Y, src.Y + Config.ViewHeight, elapsed / WarpDuration), 0));
        }
    }
}
