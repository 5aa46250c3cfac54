using Gloamvale.Content.Building;
using Gloamvale.Content.Pictures.Rendering;
using Quarn;

namespace Gloamvale.Content.Pictures.Sheets;

/// <summary>The files that stand for one asset: a picture alone, or a picture with a file that says how to use it.</summary>
internal static class PictureProducts
{
    /// <summary>One sprite that shows the whole picture, standing on its middle, at 100 pixels to the unit.</summary>
    public static IEnumerable<Product> Plain(string asset, string fingerprint, Func<Picture> draw) =>
        [new(asset + ".png", fingerprint, () => draw().ToPng())];

    /// <summary>One sprite that shows the whole picture at a scale, or with a frame, of its own.</summary>
    public static IEnumerable<Product> Sprite(string asset, string fingerprint, float pixelsPerUnit, Func<Picture> draw, int border = 0)
    {
        return Sheet(asset, fingerprint, () =>
        {
            var picture = draw();
            return (picture.ToPng(), new SpriteSheet(pixelsPerUnit, [new SpriteArea(Path.GetFileName(asset), 0, 0, picture.Width, picture.Height, Border: border)]));
        });
    }

    /// <summary>A sprite animation and its texture, which come out of one drawing.</summary>
    public static IEnumerable<Product> Animated(string asset, string texture, string fingerprint, Func<string, (byte[] Sheet, KinemoraTemplate Template)> draw)
    {
        var drawn = new Lazy<(byte[] Sheet, KinemoraTemplate Template)>(() => draw(texture));
        yield return new Product(texture + ".png", fingerprint, () => drawn.Value.Sheet);
        yield return new Product(asset + ".kinemora", fingerprint, () => ToFile(drawn.Value.Template.Write));
    }

    /// <summary>Several sprites on one texture.</summary>
    public static IEnumerable<Product> Sheet(string asset, string fingerprint, Func<(byte[] Sheet, SpriteSheet Cuts)> draw)
    {
        var drawn = new Lazy<(byte[] Sheet, SpriteSheet Cuts)>(draw);
        yield return new Product(asset + ".png", fingerprint, () => drawn.Value.Sheet);
        yield return new Product(asset + ".sprites", fingerprint, () => ToFile(drawn.Value.Cuts.Write));
    }

    private static byte[] ToFile(Action<Stream> write)
    {
        using var file = new MemoryStream();
        write(file);
        return file.ToArray();
    }
}
