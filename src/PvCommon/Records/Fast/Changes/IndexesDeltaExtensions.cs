namespace GeneratedCommon.Perf.Serialization;

/// <summary>Writes a path by how it differs from the one before. Both operations return the mode for the next path.</summary>
public static class IndexesDeltaExtensions
{
    /// <summary>With it, the differences from -64 to 63 take one byte.</summary>
    private const int Bias = 64;

    public static IndexesDeltaMode Write(this ref Formatter f, Indexes i, Indexes prev, IndexesDeltaMode mode)
    {
        var next = i.Delta(prev);
        var difference = next == IndexesDeltaMode.Intra ? 0 : (long)i[GetPosition(next)] - prev[GetPosition(next)] + Bias;
        if (difference is < short.MinValue or > short.MaxValue)
        {
            next = IndexesDeltaMode.Intra;
        }

        if (next != mode)
        {
            f.Write((sbyte)next);
        }

        if (next == IndexesDeltaMode.Intra)
        {
            f.Write(i);
        }
        else
        {
            f.Write((ushort)difference);
        }

        return next;
    }

    public static IndexesDeltaMode Read(this ref Parser p, out Indexes i, Indexes prev, IndexesDeltaMode mode)
    {
        if ((IndexesDeltaMode)p.PeekByte() is >= IndexesDeltaMode.Rank3 and <= IndexesDeltaMode.Intra and var announced)
        {
            p.SkipByte();
            mode = announced;
        }

        if (mode == IndexesDeltaMode.Intra)
        {
            // Nil must not pass for the empty path, which names the whole value.
            return p.Read(out i) ? mode : throw new FormatException("A change has no path.");
        }

        Span<int> indices = [prev[0], prev[1], prev[2]];
        p.Read(out ushort difference);
        indices[GetPosition(mode)] += (short)difference - Bias;
        i = new Indexes(prev.Length is 1 or 2 ? indices[..prev.Length] : indices);
        return mode;
    }

    private static int GetPosition(IndexesDeltaMode mode) => mode is >= IndexesDeltaMode.Rank3 and <= IndexesDeltaMode.Rank1
        ? IndexesDeltaMode.Rank1 - mode
        : throw new InvalidOperationException($"There is no mode {mode}.");
}
