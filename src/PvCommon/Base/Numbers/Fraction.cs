namespace PvCommon.Common;

/// <summary>A count out of a total, for progress displays.</summary>
public sealed class Fraction<T>(T top, T bottom)
{
    public T Top { get; } = top;

    public T Bottom { get; } = bottom;
}
