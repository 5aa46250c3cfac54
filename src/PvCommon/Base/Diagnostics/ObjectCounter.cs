using System.Diagnostics;
using System.Runtime.CompilerServices;

namespace GeneratedCommon.Diagnostics;

/// <summary>Finds leaks by type: an object keeps a counter in a field, which counts until it is collected.</summary>
public sealed class ObjectCounter
{
    private static readonly LiveCounts<Type> Objects = new();

    private readonly Type _type;

    /// <summary>Without a type, counts as the one whose code makes the counter.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    public ObjectCounter(Type? t = null) => CountUp(_type = t ?? new StackFrame(1).GetMethod()?.DeclaringType ?? typeof(object));

    ~ObjectCounter() => Objects.Add(_type, -1);

    public static void CountUp(object x) => CountUp(x.GetType());

    public static void CountUp(Type t) => Objects.Add(t, 1);

    public static void CountDown(object x) => Objects.Add(x.GetType(), -1);

    /// <summary>The types whose count is not zero.</summary>
    public static IEnumerable<(Type Type, int Count)> GetObjects() => Objects.GetOpen();
}
