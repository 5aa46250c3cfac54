/*
 * Writes and reads arrays and observable collections through the element hooks TWrite and TRead.
 * With an empty path the count goes first and the elements follow, and a read builds a new
 * sequence. With a path the first index picks one element, whose hook gets i.Shift() as its own
 * path. Whole collections go through a temporary array, and sequences of optional elements use the
 * same methods with the hook wrapped in OptionalWriter or OptionalReader.
 */
using System.Collections.ObjectModel;

namespace GeneratedCommon.Perf.Serialization;

/// <content>A sequence is nil, or its count and its elements. Under a path it is only the element that the path names.</content>
public static partial class SerializeExetnsions
{
    public static void WriteArray<T, TWrite>(this ref Formatter f, ref T[]? x, Indexes i)
        where TWrite : struct, SWrite<T>
    {
        if (i.Length > 0)
        {
            // Follow throws on a null array. With the path [2, 0], element 2 is handed on by
            // reference and no count is written, so the reader needs the same path.
            default(TWrite).Write(ref f, ref Follow(x, i)[i[0]], i.Shift());
            return;
        }

        // A null array has a null length and is written as nil, an empty one as 0, so the reader
        // can tell them apart.
        f.Write(x?.Length);
        foreach (var element in x ?? [])
        {
            // A copy, since the array may be one of a derived type, whose places can't be referred to.
            var copy = element;
            default(TWrite).Write(ref f, ref copy, default);
        }
    }

    public static bool ReadArray<T, TRead>(this ref Parser p, ref T[]? x, Indexes i)
        where TRead : struct, SRead<T>
    {
        if (i.Length > 0)
        {
            return default(TRead).Read(ref p, ref Follow(x, i)[i[0]], i.Shift());
        }

        // ReadCount refuses a count above what the input can hold before the array is made. Nil
        // gives null, whose span is empty, so the loop is skipped.
        x = p.ReadCount(out var count) ? new T[count] : null;
        foreach (ref var element in x.AsSpan())
        {
            // The answer isn't used: a nil among three elements leaves what the hook put in that
            // place, and the other two are still read.
            default(TRead).Read(ref p, ref element, default);
        }

        return true;
    }

    public static void WriteNullableArray<T, TWrite>(this ref Formatter f, ref T?[]? x, Indexes i)
        where T : struct
        where TWrite : struct, SWrite<T> => WriteArray<T?, OptionalWriter<T, TWrite>>(ref f, ref x, i);

    public static bool ReadNullableArray<T, TRead>(this ref Parser p, ref T?[]? x, Indexes i)
        where T : struct
        where TRead : struct, SRead<T> => ReadArray<T?, OptionalReader<T, TRead>>(ref p, ref x, i);

    public static void WriteArray<T, TWrite>(this ref Formatter f, ref ObservableCollection<T>? x, Indexes i)
        where TWrite : struct, SWrite<T>
    {
        if (i.Length > 0)
        {
            var element = Follow(x, i)[i[0]];
            default(TWrite).Write(ref f, ref element, i.Shift());
            return;
        }

        var elements = x?.ToArray();
        WriteArray<T, TWrite>(ref f, ref elements, i);
    }

    /// <summary>Under a path the list tells of a replacement; without one it is replaced itself and tells nothing.</summary>
    public static bool ReadArray<T, TRead>(this ref Parser p, ref ObservableCollection<T>? x, Indexes i)
        where TRead : struct, SRead<T>
    {
        if (i.Length > 0)
        {
            var list = Follow(x, i);
            var element = list[i[0]];
            default(TRead).Read(ref p, ref element, i.Shift());
            // The indexer gives a copy and not a place, so a struct has to be assigned back. For a
            // class the assignment raises the notice even if the object is the same.
            list[i[0]] = element;
            return true;
        }

        T[]? elements = null;
        ReadArray<T, TRead>(ref p, ref elements, i);
        x = elements is null ? null : new(elements);
        return true;
    }

    public static void WriteNullableArray<T, TWrite>(this ref Formatter f, ref ObservableCollection<T?>? x, Indexes i)
        where T : struct
        where TWrite : struct, SWrite<T> => WriteArray<T?, OptionalWriter<T, TWrite>>(ref f, ref x, i);

    public static bool ReadNullableArray<T, TRead>(this ref Parser p, ref ObservableCollection<T?>? x, Indexes i)
        where T : struct
        where TRead : struct, SRead<T> => ReadArray<T?, OptionalReader<T, TRead>>(ref p, ref x, i);

    private readonly struct OptionalWriter<T, TWrite> : SWrite<T?>
        where T : struct
        where TWrite : struct, SWrite<T>
    {
        public void Write(ref Formatter f, ref T? x, Indexes i) => WriteNullable<T, TWrite>(ref f, ref x, i);
    }

    private readonly struct OptionalReader<T, TRead> : SRead<T?>
        where T : struct
        where TRead : struct, SRead<T>
    {
        public bool Read(ref Parser p, ref T? x, Indexes i) => ReadNullable<T, TRead>(ref p, ref x, i);
    }
}
