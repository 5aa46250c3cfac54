/*
 * Writes and reads values for which no hook is given, by looking at their type. Write and Read try
 * the primitives first and leave nil, enums and records to WriteSlow and ReadSlow, which refuse
 * what is none of these. Elements of arrays come back here through Dispatch, the hook that
 * WriteArray and ReadArray are given. Create makes records for ReadSlow and keeps their activators
 * by type in a shared dictionary.
 */
using System.Collections.Concurrent;

namespace GeneratedCommon.Perf.Serialization;

/// <content>For containers, which have no hook for their elements. Here an alias counts as a record and has a discriminator.</content>
public static partial class SerializeExetnsions
{
    private static readonly ConcurrentDictionary<Type, IActivator?> Activators = [];

    public static void Write<T>(this ref Formatter f, ref T x, Indexes i)
    {
        if (!TryWritePrimitive(ref f, ref x))
        {
            WriteSlow(ref f, x, i);
        }
    }

    /// <summary>
    /// Only null sends the value on to ReadSlow; false is already an answer. So TryReadPrimitive
    /// must take no bytes when it gives null.
    /// </summary>
    public static bool Read<T>(this ref Parser p, ref T x, Indexes i) => TryReadPrimitive(ref p, ref x) ?? ReadSlow(ref p, ref x, i);

    public static void Write<T>(this ref Formatter f, ref T[]? x, Indexes i) => WriteArray<T, Dispatch<T>>(ref f, ref x, i);

    public static bool Read<T>(this ref Parser p, ref T[]? x, Indexes i) => ReadArray<T, Dispatch<T>>(ref p, ref x, i);

    /// <summary>Makes the empty value of a kind, by the type's own activator where it has one.</summary>
    internal static ISerializable Create(Type type, int discriminator) => (ISerializable)(
        (Activators.GetOrAdd(type, static type => type.GetProperty("Activator")?.GetValue(null) as IActivator)?.CreateInstance(discriminator))
        ?? Activator.CreateInstance(type)!);

    private static void WriteSlow<T>(ref Formatter f, T x, Indexes i)
    {
        switch (x)
        {
            case null: f.WriteNull(); break;
            case ISerializable record: WriteRecord(ref f, ref record, i); break;
            // Convert.ToInt64 would throw for a value above long.MaxValue, such as 1UL << 63.
            case Enum value when value.GetTypeCode() == TypeCode.UInt64: f.Write(Convert.ToUInt64(value)); break;
            case Enum value: f.Write(Convert.ToInt64(value)); break;
            default: throw Refuse(typeof(T));
        }
    }

    private static bool ReadSlow<T>(ref Parser p, ref T x, Indexes i)
    {
        var type = Nullable.GetUnderlyingType(typeof(T)) ?? typeof(T);
        if (p.TryReadNull())
        {
            x = default!;
        }
        else if (type.IsEnum)
        {
            x = (T)Enum.ToObject(type, (long)p.ReadNumber());
        }
        else if (x is ISerializable || type.IsAssignableTo(typeof(ISerializable)))
        {
            // A record of another kind has other fields, so the one that is there can't take them.
            p.Read(out int discriminator);
            // A present record of the same discriminator is filled in place even with an empty
            // path. With kind 3 present and 5 read, an empty path makes a new record, while a
            // longer one keeps the present one.
            var record = x is ISerializable present && (present.Discriminator == discriminator || i.Length > 0) ? present : Create(type, discriminator);
            ReadFields(ref p, ref record, i);
            // For a struct, record is a box, so the fields read into it reach x only by this cast.
            x = (T)record;
        }
        else
        {
            throw Refuse(typeof(T));
        }

        return true;
    }

    private static NotSupportedException Refuse(Type type) => new("ここに来るのはコード生成が何かおかしくなってる " + type.Name);

    private readonly struct Dispatch<T> : SRead<T>, SWrite<T>
    {
        /// <summary>
        /// Without the class name this would call itself.
        /// </summary>
        public bool Read(ref Parser p, ref T x, Indexes i) => SerializeExetnsions.Read(ref p, ref x, i);

        public void Write(ref Formatter f, ref T x, Indexes i) => SerializeExetnsions.Write(ref f, ref x, i);
    }
}
