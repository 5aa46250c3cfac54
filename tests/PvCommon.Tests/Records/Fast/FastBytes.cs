using GeneratedCommon.Perf.Serialization;

namespace PvCommon.Tests.Records.Fast;

internal static class FastBytes
{
    public delegate void Writing(ref Formatter f);

    public static byte[] Of(Writing write)
    {
        // Too small for anything, so that every test also makes it grow.
        var formatter = new Formatter(0);
        write(ref formatter);
        using var memory = formatter.GetMemory();
        return memory.Memory.ToArray();
    }
}
