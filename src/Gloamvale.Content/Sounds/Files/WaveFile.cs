/*
 * Writes a RIFF header of 44 bytes and then the samples, left and right in turn, all in memory.
 */
using System.Text;
using Gloamvale.Content.Sounds.Synthesis;

namespace Gloamvale.Content.Sounds.Files;

internal static class WaveFile
{
    /// <summary>Uncompressed 16-bit stereo, which loads without any decoding.</summary>
    public static byte[] Write(Stereo sound)
    {
        // Two channels of two bytes each.
        const int frame = 4;
        using var file = new MemoryStream();
        using var writer = new BinaryWriter(file, Encoding.ASCII);
        writer.Write("RIFF"u8);
        // The size leaves out the 8 bytes up to its own end: 44 - 8 = 36, plus the samples.
        writer.Write(36 + sound.Length * frame);
        writer.Write("WAVEfmt "u8);
        writer.Write(16);
        // 1 stands for plain PCM, and the 2 after it for the channels.
        writer.Write((short)1);
        writer.Write((short)2);
        writer.Write(Stereo.Rate);
        writer.Write(Stereo.Rate * frame);
        writer.Write((short)frame);
        writer.Write((short)16);
        writer.Write("data"u8);
        writer.Write(sound.Length * frame);
        for (var i = 0; i < sound.Length; i++)
        {
            // Samples have to lie between -1 and 1 to fit into 16 bits; 0.5 is written as 16384.
            writer.Write((short)MathF.Round(sound.Left[i] * short.MaxValue));
            writer.Write((short)MathF.Round(sound.Right[i] * short.MaxValue));
        }
        return file.ToArray();
    }
}
