namespace Quarn;

/// <summary>Reads a sound's samples in order, the channels interleaved, each from -1 to 1.</summary>
public interface ISoundReader : IDisposable
{
    /// <summary>The sample of each channel that is read next; it can be set.</summary>
    int Position { get; set; }

    /// <summary>Fills the buffer as far as the sound goes, and says how many values that were.</summary>
    int Read(Span<float> buffer);
}
