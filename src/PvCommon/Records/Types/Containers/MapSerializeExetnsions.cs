using GeneratedCommon.CommonTypes;

namespace GeneratedCommon.Perf.Serialization;

/// <summary>A map is nil, or its count and its entries. Under a path it is only the value of that key, and nil removes the key.</summary>
public static class MapSerializeExetnsions
{
    /// <summary>A missing key is written as the default value, so only a removed reference reads as a removal.</summary>
    public static void WriteMap<T, TWrite>(this ref Formatter f, ref Map<int, T>? x, Indexes i)
        where TWrite : struct, SWrite<T>
    {
        if (i.Length > 0)
        {
            var named = SerializeExetnsions.Follow(x, i)[i[0]]!;
            default(TWrite).Write(ref f, ref named, i.Shift());
            return;
        }

        f.Write(x?.Count);
        foreach (var entry in x ?? [])
        {
            var (key, value) = entry;
            f.Write(key);
            default(TWrite).Write(ref f, ref value, default);
        }
    }

    public static bool ReadMap<T, TRead>(this ref Parser p, ref Map<int, T>? x, Indexes i)
        where TRead : struct, SRead<T>
    {
        if (i.Length > 0)
        {
            var map = SerializeExetnsions.Follow(x, i);
            if (p.TryReadNull())
            {
                map.Remove(i[0]);
                return true;
            }

            return default(TRead).Read(ref p, ref map.GetOrAddValueRef(i[0]), i.Shift());
        }

        for (x = p.ReadCount(out var left) ? [] : null; left > 0; left--)
        {
            p.Read(out int key);
            default(TRead).Read(ref p, ref x!.GetOrAddValueRef(key), default);
        }

        return true;
    }

    public static void Write(this ref Formatter f, ref Map<int, int>? x, Indexes i) => f.WriteMap<int, SerializeExetnsions.Shapes_int>(ref x, i);

    public static bool Read(this ref Parser p, ref Map<int, int>? x, Indexes i) => p.ReadMap<int, SerializeExetnsions.Shapes_int>(ref x, i);

    public static void Write(this ref Formatter f, ref Map<int, ElapsedTimeAlias>? x, Indexes i) => f.WriteMap<ElapsedTimeAlias, ElapsedTimeAlias.Shapes>(ref x, i);

    public static bool Read(this ref Parser p, ref Map<int, ElapsedTimeAlias>? x, Indexes i) => p.ReadMap<ElapsedTimeAlias, ElapsedTimeAlias.Shapes>(ref x, i);
}
