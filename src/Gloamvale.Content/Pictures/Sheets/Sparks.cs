using Gloamvale.Content.Building;
using Gloamvale.Content.Pictures.Rendering;
using Quarn;
using SkiaSharp;

namespace Gloamvale.Content.Pictures.Sheets;

/// <summary>The fuse of a bomber: cold, burning, or about to end.</summary>
internal static class Sparks
{
    private const int PhaseLength = 21;

    public static string AssetOf(string figure) => $"kinemora/{figure}/prefab/{figure}_{figure}_sub";

    public static IEnumerable<Product> Products(string tools) =>
        ((string[])["enemy_15", "enemy_34"]).SelectMany(name => PictureProducts.Animated(AssetOf(name), $"kinemora/{name}/{name}_sub", tools, Draw));

    private static (byte[] Sheet, KinemoraTemplate Template) Draw(string texture)
    {
        var sprite = new AnimatedSprite();
        var clip = sprite.Clip("burn", 1 + 2 * PhaseLength);
        clip.Label("phase_0", 0);
        foreach (var (phase, size) in (ReadOnlySpan<(int, float)>)[(1, 1), (2, 1.9f)])
        {
            var start = 1 + (phase - 1) * PhaseLength;
            clip.Label($"phase_{phase}", start);
            var star = Star(size * 13, phase == 1 ? new SKColor(0xFF, 0xB0, 0x3A) : new SKColor(0xFF, 0x5A, 0x3A));
            clip.Add(star, start, start + PhaseLength, t => new Moment(0, 1) { Rotation = t * 90, Scale = 0.85f + 0.2f * MathF.Cos(t * MathF.Tau * 3) });
            var ember = Star(5, new SKColor(0xFF, 0xE0, 0x7A));
            for (var i = 0; i < 5; i++)
            {
                var (sin, cos) = MathF.SinCos(i * 2.4f);
                clip.Add(ember, start + i * 4, start + i * 4 + 5, t => new Moment(sin * t * 9 * size, 2 + (cos + 0.8f) * t * 8 * size) { Opacity = 1.4f - t * 1.4f });
            }
        }
        return sprite.Finish(texture);
    }

    private static Picture Star(float radius, SKColor color) => Sketch.Draw(radius * 1.6f, radius * 1.6f, canvas =>
    {
        using var glow = new SKPaint { IsAntialias = true };
        glow.Shader = SKShader.CreateRadialGradient(default, radius * 1.6f, [color.WithAlpha(200), color.WithAlpha(0)], SKShaderTileMode.Clamp);
        canvas.Skia.DrawCircle(0, 0, radius * 1.6f, glow);
        canvas.Star(radius, radius * 0.35f, 4, color);
        canvas.Star(radius * 0.62f, radius * 0.24f, 4, SKColors.White);
    });
}
