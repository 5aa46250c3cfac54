/*
 * Checks that a whole picture decodes to its exact bytes and that half a file throws instead of
 * giving half a picture.
 */
using SkiaSharp;

namespace Quarn.Desktop.Tests;

public sealed class PictureUploadTests
{
    [Fact]
    public void APictureThatIsCutShortIsDamaged()
    {
        using var noise = new SKBitmap(64, 64, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        // The fixed seed gives the same noise in each run, and noise hardly compresses, so half
        // the file lacks many pixels.
        new Random(1).NextBytes(noise.GetPixelSpan());
        using var encoded = noise.Encode(SKEncodedImageFormat.Png, 100);
        var file = encoded.ToArray();

        using var whole = Decode(file);
        Assert.Equal(noise.Bytes, whole.Bytes);
        Assert.Throws<InvalidDataException>(() => Decode(file[..(file.Length / 2)]));
    }

    private static SKBitmap Decode(byte[] file) => PictureUpload.Decode(PictureFile.Open("noise", file, () => file), SKAlphaType.Unpremul);
}
