/*
 * Writes and reads single values: records that are structs or classes, and optional values. A
 * record goes out through WriteRecord as its discriminator and then its fields. On the way in,
 * ReadStruct or ReadClass takes the discriminator, decides which instance to fill, and leaves the
 * fields to ReadFields. Enter and Leave stand around the fields on both sides to keep count of the
 * nesting.
 */
using System.Runtime.CompilerServices;

namespace GeneratedCommon.Perf.Serialization;

/// <summary>Writes and reads values through hooks, which are chosen by type when the code is built and so cost no call.</summary>
/// <remarks>Under a path a read changes the value that is there; without one it makes a new value.</remarks>
[FastPrimitives]
public static partial class SerializeExetnsions
{
    public static void Write<T, TWrite>(this ref Formatter f, ref T x, Indexes i)
        where TWrite : struct, SWrite<T> => default(TWrite).Write(ref f, ref x, i);

    public static bool Read<T, TRead>(this ref Parser p, ref T x, Indexes i)
        where TRead : struct, SRead<T> => default(TRead).Read(ref p, ref x, i);

    public static void WriteStruct<T>(this ref Formatter f, ref T x, Indexes i)
        where T : struct, ISerializable => WriteRecord(ref f, ref x, i);

    public static bool ReadStruct<T, TActivator>(this ref Parser p, ref T x, Indexes i)
        where T : struct, ISerializable
        where TActivator : struct, SActivator<T>
    {
        // A struct can't be null, so nil resets x to its default, under a path too, and is
        // reported as false.
        if (!p.Read(out int discriminator))
        {
            x = default;
            return false;
        }

        // The discriminator is taken from the input in either case but used only here. Under a
        // path x has to keep its other fields, which a new value would lose.
        if (i.Length == 0)
        {
            x = default(TActivator).CreateInstance(discriminator);
        }

        return ReadFields(ref p, ref x, i);
    }

    public static void WriteClass<T>(this ref Formatter f, ref T? x, Indexes i)
        where T : class, ISerializable
    {
        // A null record is a single nil under a path too, since it has no part to write; ReadClass
        // then sets its own to null.
        if (x is null)
        {
            f.WriteNull();
        }
        else
        {
            WriteRecord(ref f, ref x, i);
        }
    }

    /// <summary>Nil takes the whole record away, under a path too.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static bool ReadClass<T, TActivator>(this ref Parser p, ref T? x, Indexes i)
        where T : class, ISerializable
        where TActivator : struct, SActivator<T>
    {
        // Null is a proper value of a class, so nil answers true here, unlike in ReadStruct.
        if (!p.Read(out int discriminator))
        {
            x = null;
            return true;
        }

        x = i.Length == 0 ? default(TActivator).CreateInstance(discriminator) : Follow(x, i);
        return ReadFields(ref p, ref x, i);
    }

    public static void WriteNullable<T, TWrite>(this ref Formatter f, ref T? x, Indexes i)
        where T : struct
        where TWrite : struct, SWrite<T>
    {
        if (x is { } value)
        {
            default(TWrite).Write(ref f, ref value, i);
        }
        else
        {
            f.WriteNull();
        }
    }

    /// <summary>Starts from an empty value, under a path too.</summary>
    public static bool ReadNullable<T, TRead>(this ref Parser p, ref T? x, Indexes i)
        where T : struct
        where TRead : struct, SRead<T>
    {
        if (p.TryReadNull())
        {
            x = null;
            return true;
        }

        T value = default;
        // A leading nil is dealt with by now, so false from the hook means nil further inside.
        // Then x becomes null and the answer is false, whereas a plain nil answers true.
        x = default(TRead).Read(ref p, ref value, i) ? value : null;
        return x.HasValue;
    }

    /// <summary>What a path leads into has to be there.</summary>
    internal static T Follow<T>(T? container, Indexes i)
        where T : class => container ?? throw new InvalidOperationException($"The path {i} leads into something that is absent.");

    /// <summary>
    /// T stays generic and x a reference, so that a struct is neither boxed nor copied here.
    /// </summary>
    private static void WriteRecord<T>(ref Formatter f, ref T x, Indexes i)
        where T : ISerializable
    {
        f.Write(x.Discriminator);
        f.Enter();
        x.Serialize(ref f, i);
        f.Leave();
    }

    /// <summary>
    /// Takes x by reference, so that Deserialize changes the caller's own struct. The answer is
    /// true because the callers have dealt with nil before the fields begin.
    /// </summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static bool ReadFields<T>(ref Parser p, ref T x, Indexes i)
        where T : ISerializable
    {
        p.Enter();
        x.Deserialize(ref p, i);
        p.Leave();
        return true;
    }

    /// <summary>The hook of an optional value.</summary>
    public readonly struct NullableShapes<T, TShape> : SActivator<T?>, SRead<T?>, SWrite<T?>
        where T : struct
        where TShape : struct, SActivator<T>, SRead<T>, SWrite<T>
    {
        public T? CreateInstance(int discriminator) => default(TShape).CreateInstance(discriminator);

        public bool Read(ref Parser p, ref T? x, Indexes i) => ReadNullable<T, TShape>(ref p, ref x, i);

        public void Write(ref Formatter f, ref T? x, Indexes i) => WriteNullable<T, TShape>(ref f, ref x, i);
    }
}
