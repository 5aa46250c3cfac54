using GeneratedCommon.Reflection;

namespace GeneratedCommon.CommonTypes;

/// <summary>A whole count of one unit of time. The arithmetic wraps around and rounds towards zero; divided by 0, it is 0.</summary>
public interface IDuration<TSelf> : ITypeAlias<int>
    where TSelf : IDuration<TSelf>
{
    long Ticks { get; }

    static abstract explicit operator TSelf(int value);
}
