using System.Diagnostics;
using System.Numerics;
using Gloamvale.Content.Pictures.Figures;
using Gloamvale.Content.Pictures.Marching;
using SkiaSharp;

namespace Gloamvale.Content.Pictures;

internal static class PictureBuild
{
    public static int Run(string[] options)
    {
        var view = new View(240, 28){Outline=4};
        using var sheet = new SKBitmap(8 * 300, 2 * 340);
        using var canvas = new SKCanvas(sheet);
        canvas.Clear(new SKColor(0x5E, 0x6B, 0x5E));
        canvas.DrawRect(0, 340, 1200, 340, new SKPaint { Color = new SKColor(0xC8, 0xC0, 0xA8) });
        var watch = Stopwatch.StartNew();
        for (var row = 0; row < 2; row++)
            for (var dir = 0; dir < 8; dir++)
            {
                var clay = new Clay();
                var pose = row % 2 == 0 ? new Pose() : new Pose { Legs = new Sides(30, -30), Arms = new Sides(-30, 30), Bob = 0.01f };
                clay.In(Matrix4x4.CreateRotationY(-dir * MathF.PI / 4), () => Hero.Shape(clay, pose));
                var picture = Painter.Paint(clay, view);
                using var bitmap = picture.ToBitmap();
                canvas.DrawBitmap(bitmap, 150 + dir * 300 + picture.Left, 290 + row * 340 + picture.Top, new SKSamplingOptions(SKFilterMode.Nearest));
            }
        Console.WriteLine(watch.ElapsedMilliseconds / 32 + " ms each");
        using var file = File.Create(options.Length > 0 ? options[0] : "/tmp/sheet.png");
        sheet.Encode(file, SKEncodedImageFormat.Png, 100);
        return 0;
    }
}
