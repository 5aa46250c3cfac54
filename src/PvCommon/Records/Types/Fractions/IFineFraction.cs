using GeneratedCommon.Reflection;

namespace GeneratedCommon.CommonTypes;

/// <summary>A count of small parts of a whole. Sums that overflow fail; times a number, it gives that share of the number.</summary>
public interface IFineFraction<TSelf> : ITypeAlias<int>
    where TSelf : IFineFraction<TSelf>
{
    /// <summary>The whole.</summary>
    static abstract TSelf Unit { get; }

    static abstract explicit operator TSelf(int value);
}
