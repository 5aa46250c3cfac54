/*
 * Changes the opacity of interface graphics and sprites, and the size of scene objects.
 */
using System.Collections;

namespace InGame;

public static class QuarnExtensions
{
    /// <summary>Leads the opacity evenly from one value to another.</summary>
    public static IEnumerator Fade(this Graphic graphic, float fm, float to, float duration)
    {
        var color = graphic.Color;
        for (var elapsed = 0f; elapsed < duration; elapsed += Time.DeltaTime)
        {
            graphic.Color = color.WithAlpha(float.Lerp(fm, to, elapsed / duration));
            yield return null;
        }

        // The loop stops short of the end value; with a duration of 0 this line alone sets it.
        graphic.Color = color.WithAlpha(to);
    }

    public static void SetAlpha(this QuarnObject obj, float a)
    {
        var renderer = obj.GetComponent<SpriteRenderer>()!;
        renderer.Color = renderer.Color.WithAlpha(a);
    }

    /// <summary>
    /// Multiplies the present scale, so two calls with 2 make the object 4 times as large.
    /// </summary>
    public static void ScaleBy(this QuarnObject obj, float scaleFactor) => obj.Transform.LocalScale *= scaleFactor;
}
