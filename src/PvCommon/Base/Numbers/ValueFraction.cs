/*
 * Pairs a top and a bottom value, compared by value; swapped pairs hash alike.
 */
namespace PvCommon;

/// <inheritdoc cref="Common.Fraction{T}"/>
public readonly record struct ValueFraction<T>(T Top, T Bottom)
{
    public override int GetHashCode() => (Top?.GetHashCode() ?? 0) ^ (Bottom?.GetHashCode() ?? 0);
}
