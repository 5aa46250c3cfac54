using Gloamvale.Content.Pictures.Rendering;
using Gloamvale.Content.Pictures.Sheets;

namespace Gloamvale.Content.Pictures.Effects;

/// <summary>Ways for many small pictures to move together.</summary>
internal static class Swarms
{
    /// <summary>Flies apart from the middle, slows down and fades.</summary>
    public static void Burst(this AnimatedClip clip, Picture picture, int count, int from, int until, float reach, float fall = 0, float size = 1, float turn = 0)
    {
        for (var i = 0; i < count; i++)
        {
            var (sin, cos) = MathF.SinCos((i + turn) * MathF.Tau / count);
            var far = reach * (0.8f + i * 7 % 5 * 0.1f);
            clip.Add(picture, from, until, t =>
            {
                var out_ = 1 - (1 - t) * (1 - t);
                return new Moment(sin * far * out_, cos * far * out_ * 0.8f - fall * t * t) { Scale = size * (1.1f - 0.6f * t), Rotation = t * 120 * (i % 2 == 0 ? 1 : -1), Opacity = 2 - 2 * t };
            });
        }
    }

    /// <summary>Rises around a figure, one after the other.</summary>
    public static void Rise(this AnimatedClip clip, Picture picture, int count, int from, int life, int spacing, float width = 17, float height = 34, float size = 1)
    {
        for (var i = 0; i < count; i++)
        {
            // Steps of the golden angle look random and never bunch.
            var angle = i * 2.4f;
            var start = from + i * spacing;
            clip.Add(picture, start, Math.Min(start + life, clip.Frames), t => new Moment(MathF.Cos(angle + t * 1.5f) * width, -12 + height * t + MathF.Sin(angle) * 4)
            {
                Scale = size * MathF.Min(1, MathF.Sin(t * MathF.PI) * 1.5f), Opacity = 2.5f * (1 - t),
            }, order: MathF.Sin(angle) > 0 ? -1 : 1);
        }
    }

    /// <summary>Circles around a head or body.</summary>
    public static void Orbit(this AnimatedClip clip, Picture picture, int count, int from, int until, float width, float height, float high, float turns, float size = 1)
    {
        for (var i = 0; i < count; i++)
        {
            var start = (float)i / count;
            clip.Add(picture, from, until, t =>
            {
                var (sin, cos) = MathF.SinCos((start + t * turns) * MathF.Tau);
                return new Moment(cos * width, high + sin * height) { Scale = size * (0.85f - 0.25f * sin) * Swell(t), Opacity = 4 * MathF.Min(t + 0.1f, 1 - t) };
            });
        }
    }

    /// <summary>Grows from nothing and fades, like a wave on water.</summary>
    public static void Wave(this AnimatedClip clip, Picture picture, int from, int until, float first, float last, float y = 0, int order = 0) =>
        clip.Add(picture, from, until, t => new Moment(0, y) { Scale = first + (last - first) * (1 - (1 - t) * (1 - t)), Opacity = 1.6f * (1 - t) }, order);

    /// <summary>Pops up a little too large, settles, and goes.</summary>
    public static void Pop(this AnimatedClip clip, Picture picture, int from, int until, float x, float y, float size = 1, float rise = 0) =>
        clip.Add(picture, from, until, t => new Moment(x, y + rise * t) { Scale = size * Swell(t), Opacity = 5 * (1 - t) }, order: 2);

    private static float Swell(float t) => t < 0.15f ? t / 0.15f * 1.2f : t < 0.28f ? 1.2f - (t - 0.15f) / 0.13f * 0.2f : 1;
}
