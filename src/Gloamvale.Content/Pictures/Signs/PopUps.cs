using Gloamvale.Content.Building;
using Gloamvale.Content.Pictures.Rendering;
using Gloamvale.Content.Pictures.Sheets;
using SkiaSharp;

namespace Gloamvale.Content.Pictures.Signs;

/// <summary>Numbers and words that jump out of whoever is hit or healed.</summary>
internal static class PopUps
{
    // Digits stand about 86 of these pixels apart, and are just so wide that their outlines meet.
    private const int DigitSize = 112;
    private const float PixelsPerUnit = 200;

    private static readonly Dictionary<char, (SKColor Top, SKColor Bottom)> Colors = new()
    {
        ['w'] = (new(0xFF, 0xFF, 0xFF), new(0xC4, 0xC8, 0xF0)),
        ['y'] = (new(0xFF, 0xF0, 0x7A), new(0xFF, 0x9A, 0x2E)),
        ['g'] = (new(0xC8, 0xFF, 0xB4), new(0x3C, 0xD0, 0x7C)),
        ['r'] = (new(0xFF, 0xB4, 0xA0), new(0xE8, 0x40, 0x48)),
        ['b'] = (new(0xB4, 0xE8, 0xFF), new(0x3E, 0x90, 0xF0)),
    };

    public static IEnumerable<Product> Products(string fingerprint) =>
    [
        .. from color in Colors
           from digit in "0123456789"
           from product in PictureProducts.Sprite($"prefabs/digits/damage_fig_{color.Key}{digit}", fingerprint, PixelsPerUnit,
               () => Sketch.Full(DigitSize, DigitSize, sketch => Lettering.Write(sketch, digit.ToString(), 79, color.Value.Top, color.Value.Bottom)))
           select product,
        .. Word(fingerprint, "miss", "MISS", Colors['w']),
        .. Word(fingerprint, "resist", "RESIST", Colors['b']),
        .. Word(fingerprint, "critical", "CRITICAL!", Colors['y']),
        .. PictureProducts.Sprite("prefabs/floor/damage_fig_wound", fingerprint, PixelsPerUnit, DrawWound),
    ];

    /// <summary>The red burst behind the hero's numbers, wide enough for two digits.</summary>
    private static Picture DrawWound() => Sketch.Full(250, 190, sketch =>
    {
        const int Corners = 22;
        sketch.Outlined([.. Enumerable.Range(0, Corners).Select(i =>
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / Corners);
            var reach = i % 2 == 1 ? 0.74f : 1 - i % 3 * 0.04f;
            return new SKPoint(sin * 116 * reach, -cos * 86 * reach);
        })], new SKColor(0xE2, 0x30, 0x38));
    });

    private static IEnumerable<Product> Word(string fingerprint, string name, string text, (SKColor Top, SKColor Bottom) colors) =>
        PictureProducts.Sprite($"prefabs/floor/damage_fig_{name}", fingerprint, PixelsPerUnit,
            () => Sketch.Full(text.Length * 44 + 24, 76, sketch => Lettering.Write(sketch, text, 46, colors.Top, colors.Bottom)));
}
