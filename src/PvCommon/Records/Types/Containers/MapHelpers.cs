using System.Diagnostics.CodeAnalysis;
using System.Numerics;

namespace GeneratedCommon.CommonTypes;

/// <summary>Sizes and failures of hash tables.</summary>
public static class MapHelpers
{
    /// <summary>The one bucket that all empty tables can share. Never write to it.</summary>
    public static int[] SizeOneIntArray { get; } = [0];

    /// <summary>The smallest power of two that isn't less; 0 stays 0.</summary>
    public static int PowerOf2(int v)
    {
        if (v > 1 << 30)
        {
            ThrowCapacityOverflow();
        }

        return (v & (v - 1)) == 0 ? v : (int)BitOperations.RoundUpToPowerOf2((uint)Math.Max(v, 2));
    }

    [DoesNotReturn]
    public static void ThrowCapacityArgumentOutOfRangeException() => throw new ArgumentOutOfRangeException("capacity");

    [DoesNotReturn]
    public static void ThrowInvalidOperationException_ConcurrentOperationsNotSupported() =>
        throw new InvalidOperationException("concurrent operations not supported");

    [DoesNotReturn]
    public static void ThrowKeyArgumentNullException() => throw new ArgumentNullException("key");

    [DoesNotReturn]
    public static void ThrowCapacityOverflow() => throw new InvalidOperationException("capacity overflow");
}
