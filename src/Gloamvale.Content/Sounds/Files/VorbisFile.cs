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
        WritePages(all: true);

        // What gets lost is a run-up: the end of the loop.
        float[][] samples = [[.. sound.Left.AsSpan(^Lost..), .. sound.Left], [.. sound.Right.AsSpan(^Lost..), .. sound.Right]];
        var state = ProcessingState.Create(info);
        for (var start = 0; start < samples[0].Length; start += Lost)
        {
            state.WriteData(samples, Math.Min(Lost, samples[0].Length - start), start);
            WritePackets();
        }
        state.WriteEndOfStream();
        WritePackets();
        WritePages(all: true);
        return file.ToArray();

        void WritePackets()
        {
            while (!stream.Finished && state.PacketOut(out var packet))
            {
                stream.PacketIn(packet);
                // A decoder takes its place in the sound from the first page; only a short one tells it exactly.
                WritePages(all: packet.GranulePosition < 2 * Lost);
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
}
