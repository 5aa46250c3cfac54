namespace Quarn;

/// <summary>The keys of one channel of one part, in the order of their frames.</summary>
/// <param name="Part">The part's number.</param>
/// <param name="Channel">What the keys set.</param>
/// <param name="Frames">The frame of each key.</param>
/// <param name="Values">The value of each key.</param>
/// <param name="Jumps">Whether each value holds until the next key instead of gliding there.</param>
public sealed record KinemoraTrack(int Part, KinemoraChannel Channel, int[] Frames, float[] Values, bool Jumps = false)
{
    private bool Holds => Jumps || Channel is KinemoraChannel.Cell or KinemoraChannel.Order;

    /// <summary>The value at a moment between the keys.</summary>
    public float At(float frame)
    {
        var key = KeyAt(frame);
        if (Holds || key + 1 == Frames.Length || frame < Frames[key])
        {
            return Values[key];
        }

        var share = (frame - Frames[key]) / (Frames[key + 1] - Frames[key]);
        return Values[key] + (Values[key + 1] - Values[key]) * share;
    }

    /// <summary>The number of the last key at or before a frame; the first key also holds before its own frame.</summary>
    public int KeyAt(float frame)
    {
        var next = 1;
        while (next < Frames.Length && Frames[next] <= frame)
        {
            next++;
        }

        return next - 1;
    }
}
