using Gloamvale.Content.Sounds.Synthesis;
using OggVorbisEncoder;

namespace Gloamvale.Content.Sounds.Files;

internal static class VorbisFile
{
    private const float Quality = 0.4f;

    /// <summary>The decoder never returns these first samples of what was encoded.</summary>
    private const int Lost = 1024;

    /// <summary>Compresses a sound. It decodes to exactly its length, and the end of a loop leads into its start.</summary>
    public static byte[] Write(Stereo sound)
    {
        var info = VorbisInfo.InitVariableBitRate(2, Stereo.Rate, Quality);
        var stream = new OggStream(1);
        using var file = new MemoryStream();
        stream.PacketIn(HeaderPacketBuilder.BuildInfoPacket(info));
        stream.PacketIn(HeaderPacketBuilder.BuildCommentsPacket(new Comments()));
        stream.PacketIn(HeaderPacketBuilder.BuildBooksPacket(info));
        WritePages(true);

        float[][] samples = [WithRunUp(sound.Left), WithRunUp(sound.Right)];
        var state = ProcessingState.Create(info);
        for (var start = 0; start < samples[0].Length; start += Lost)
        {
            state.WriteData(samples, Math.Min(Lost, samples[0].Length - start), start);
            WritePackets();
        }
        state.WriteEndOfStream();
        WritePackets();
        WritePages(true);
        return file.ToArray();

        void WritePackets()
        {
            while (!stream.Finished && state.PacketOut(out var packet))
            {
                stream.PacketIn(packet);
                WritePages(false);
            }
        }

        void WritePages(bool all)
        {
            while (stream.PageOut(out var page, all))
            {
                file.Write(page.Header);
                file.Write(page.Body);
            }
        }
    }

    /// <summary>
    /// Puts the end of the sound before its start, to be lost. It fades in, because a stream that opens with a jolt decodes to
    /// a wrong length.
    /// </summary>
    private static float[] WithRunUp(float[] channel)
    {
        float[] result = [.. channel.AsSpan(channel.Length - Lost), .. channel];
        for (var i = 0; i < Lost; i++)
            result[i] *= 0.5f - 0.5f * MathF.Cos(MathF.PI * i / Lost);
        return result;
    }
}
