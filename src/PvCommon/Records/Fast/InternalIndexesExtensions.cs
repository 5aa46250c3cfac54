namespace GeneratedCommon.Perf.Serialization;

/// <summary>A path is written as its length, then each index.</summary>
public static class InternalIndexesExtensions
{
    public static void Write(this ref Formatter f, Indexes indexes)
    {
        f.Write(indexes.Length);
        for (var k = 0; k < indexes.Length; k++)
        {
            f.Write(indexes[k]);
        }
    }

    /// <returns>False, with the empty path, where nil stands anywhere in it.</returns>
    public static bool Read(this ref Parser p, out Indexes indexes)
    {
        indexes = Indexes.Empty;
        if (!p.ReadCount(out var length))
        {
            return false;
        }

        var indices = length <= 16 ? stackalloc int[length] : new int[length];
        for (var k = 0; k < length; k++)
        {
            if (!p.Read(out int index))
            {
                return false;
            }

            indices[k] = index;
        }

        indexes = new Indexes(indices);
        return true;
    }
}
