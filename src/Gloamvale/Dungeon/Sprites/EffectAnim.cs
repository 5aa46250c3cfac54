/*
 * Pops up digits and words over a target, and makes a target hop while it is tamed. The popup
 * methods work out a place and hand Popup a function that creates the pictures, together with the
 * height on which they land. Popup alone creates, moves and destroys them. The place is read when
 * a method is called, so a number doesn't follow a target that moves on; only the critical word
 * and the hop wait first.
 */
using System.Collections;
using System.Numerics;

namespace InGame;

/// <summary>Numbers and words that jump up over a character, bounce and disappear.</summary>
public static class EffectAnim
{
    private const float FontScale = 0.4f;
    private const float GlyphSize = 48;
    private const float CriticalDelay = 0.08f;

    /// <summary>How far the red burst lies behind its number.</summary>
    private const float WoundDepth = 0.0005f;

    // A jump in steps of its own, in units of the world.
    private const float StepLength = 0.033f / 1.25f;
    /// <summary>
    /// Speeds count downwards, so a negative one rises. The first jump climbs 8.496, 6.768, 5.04,
    /// 3.312 and 1.584, to 25.2 in all, and lands at the eleventh step.
    /// </summary>
    private const float StartSpeed = -8.496f;
    private const float Gravity = 1.728f;
    private const float Bounce = -0.45f;
    /// <summary>
    /// The first landing rebounds at about 4.73 and goes on; the second rebounds at about 3.31,
    /// below this limit, and ends the jump after 18 steps.
    /// </summary>
    private const float RestingSpeed = 3.401f;
    private const float RestingTime = 0.1f;

    private const float HopDelay = 0.9f;
    private const float HopDuration = 0.35f;

    /// <summary>
    /// Indexed by the digit itself, so that a narrow 1 doesn't leave gaps beside it.
    /// </summary>
    private static readonly float[] DigitFontWidthScaleFactors =
        [0.92f, 0.68f, 0.90f, 0.90f, 0.90f, 0.90f, 0.90f, 0.86f, 0.92f, 0.90f];

    public static IEnumerator PopupDamageValue(IEffectTarget target, int value, bool isCritical, IEffectHost sys)
    {
        if (isCritical)
        {
            // The word runs as a routine of its own, started at once, while the digits wait until
            // the caller runs the routine returned below.
            sys.StartRoutine(PopupCritical(GetPlace(target)));
        }

        return PopupDigits(GetPlace(target), value, isCritical ? PopupFontColor.Yellow : PopupFontColor.White, isWound: target.IsHero);
    }

    public static IEnumerator PopupDamageValue(IEffectTarget target, int value, Vector3 offset, float z) =>
        PopupDigits(GetPlace(target) + offset, value, PopupFontColor.White, z, target.IsHero);

    public static IEnumerator PopupCureValue(IEffectTarget target, int value) =>
        PopupDigits(GetPlace(target), value, PopupFontColor.Green);

    public static IEnumerator PopupMiss(IEffectTarget target, Vector3 offset = default, float z = 0) =>
        PopupTextImage(target, offset, z, BundlePath.GetPopupMiss());

    public static IEnumerator PopupResist(IEffectTarget target) =>
        PopupTextImage(target, default, 0, BundlePath.GetPopupResist());

    public static IEnumerator PopupTextImage(IEffectTarget target, Vector3 offset, float z, string path)
    {
        var place = GetPlace(target) + offset;
        // The given z replaces the depth of the place, so a depth within offset is lost.
        // CreatePicture adds the popup height itself, and the ground gets the same, so the picture
        // starts on its ground.
        return Popup(() => [CreatePicture(path, place with { Z = z })], place.Y + GetPopupOffsetY());
    }

    /// <summary>The hop of a monster that is being tamed.</summary>
    public static IEnumerator JumpInCaptureEvent(IEffectTarget target)
    {
        yield return new WaitForSeconds(HopDelay);
        // Read after the delay, so the hop starts from where the target stands by then. Until it
        // ends, each frame sets the whole position from this one and overrides other movement.
        var ground = target.Position;
        for (var elapsed = 0f; elapsed < HopDuration;)
        {
            elapsed += Time.DeltaTime;
            // Half a sine wave: the top, 30 dots up, comes after 0.175 seconds.
            var height = Utils.Dot2Size(30) * MathF.Sin(elapsed / HopDuration * MathF.PI);
            target.Position = ground with { Y = ground.Y + height };
            yield return null;
        }

        // The last frame may overshoot the duration and dip below the ground, so the exact place
        // is restored.
        target.Position = ground;
    }

    private static float CalcFontWidth(int digit) =>
        DigitFontWidthScaleFactors[digit] * Utils.CalcActualSize(GlyphSize) * FontScale;

    private static float GetPopupOffsetY() => Utils.Dot2Size(28);

    // Heroes are taller than most monsters: at the usual height, numbers would lie on their hair and words on their faces.
    private static Vector3 GetPlace(IEffectTarget target) =>
        target.PopupPosition + new Vector3(0, target.IsHero ? Utils.Dot2Size(20) : 0, 0);

    private static IEnumerator PopupDigits(Vector3 position, int value, PopupFontColor fontColor, float z = 0, bool isWound = false)
    {
        return Popup(isWound ? () => [CreateWound(), .. CreateDigits()] : CreateDigits, position.Y + GetPopupOffsetY());

        QuarnObject CreateWound()
        {
            var wound = CreatePicture(BundlePath.GetPopupWound(), position with { Z = z + WoundDepth });
            // The burst widens with the number: one digit gives a factor of 0.78, three give 1.44.
            wound.Transform.LocalScale *= new Vector3(0.45f + 0.33f * Utils.Digits(value).Count(), 0.9f, 1);
            return wound;
        }

        QuarnObject[] CreateDigits()
        {
            var digits = Utils.Digits(value);
            // Starts half the total width to the left, so that the number is centred. Widths of
            // 0.68 and 0.90 start at -0.79 and put the digits' centres at -0.45 and 0.34.
            var left = position.X - digits.Sum(CalcFontWidth) / 2;
            return [.. digits.Select(digit =>
            {
                var width = CalcFontWidth(digit);
                var place = new Vector3(left + width / 2, position.Y, z);
                // The lambda moves this edge along, so the digits must be visited once and in
                // order, as filling the array does.
                left += width;
                return CreatePicture(BundlePath.GetPopupDigit(digit, fontColor), place);
            })];
        }
    }

    // The word stands above the number and jumps a moment later.
    private static IEnumerator PopupCritical(Vector3 position)
    {
        yield return new WaitForSeconds(CriticalDelay);
        // The raised height serves as the word's ground too, so it lands above the number and not
        // on it.
        var above = position.Y + Utils.Dot2Size(17);
        yield return Popup(
            () => [CreatePicture(BundlePath.GetPopupCritical(), new Vector3(position.X, above, 0))], above + GetPopupOffsetY());
    }

    /// <param name="path">The picture's template.</param>
    /// <param name="position">The place over which it jumps.</param>
    private static QuarnObject CreatePicture(string path, Vector3 position)
    {
        // Numbers belong to the floor's sprites, so that they go with them.
        var picture = QuarnUtils.Create(path, Global.KinemoraView);
        var scale = Utils.CalcMapChipScaleFactor() * FontScale;
        picture.Transform.LocalScale = new Vector3(scale, scale, 1);
        picture.Transform.Position = position with { Y = position.Y + GetPopupOffsetY() };
        return picture;
    }

    private static IEnumerator Popup(Func<QuarnObject[]> create, float ground)
    {
        // Runs only when the routine is first advanced, so one that is never started leaves no
        // pictures behind.
        var pictures = create();
        // The pictures are destroyed after the rest at the end, and also if the routine fails or
        // is disposed of midway.
        try
        {
            var (height, speed, steps) = (ground, StartSpeed, 0);
            for (var elapsed = 0f; ; elapsed += Time.DeltaTime)
            {
                // One step a frame at most: a slow machine stretches the jump instead of skipping it.
                if (steps < (int)(elapsed / StepLength))
                {
                    steps++;
                    height -= speed;
                    speed += Gravity;
                    if (height <= ground)
                    {
                        // Landing sets the exact ground height, which is what lets the comparison
                        // for equality below work.
                        height = ground;
                        speed *= Bounce;
                    }

                    foreach (var picture in pictures)
                    {
                        // Only the height is shared; each picture keeps its own X and depth.
                        picture.Transform.Position = picture.Transform.Position with { Y = height };
                    }

                    if (height == ground && MathF.Abs(speed) < RestingSpeed)
                    {
                        yield return new WaitForSeconds(RestingTime);
                        yield break;
                    }
                }

                yield return null;
            }
        }
        finally
        {
            foreach (var picture in pictures)
            {
                picture.Destroy();
            }
        }
    }
}
