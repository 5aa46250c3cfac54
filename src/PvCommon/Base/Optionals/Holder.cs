/*
 * Converts holders between base and derived reference types, and removes or finds items in them.
 * The conversions ask first whether an array or a single value is held and keep that form. Remove
 * may change the form, and returns a new holder without touching the array it was given.
 */
using System.Diagnostics.CodeAnalysis;

namespace PvCommon;

public static class Holder
{
    /// <summary>
    /// Array covariance lets the same array serve as TBase[] without a copy; storing a TBase that
    /// is no TDerived in it would throw ArrayTypeMismatchException.
    /// </summary>
    public static Holder<TBase> Upcast<TDerived, TBase>(this Holder<TDerived> holder)
        where TBase : class
        where TDerived : class, TBase => holder.Array is { } array ? new(array) : new(holder.Value);

    /// <exception cref="InvalidCastException">A value is not of the derived type.</exception>
    public static Holder<TDerived> Downcast<TBase, TDerived>(this Holder<TBase> holder)
        where TBase : class
        where TDerived : class, TBase =>
        holder.Array is { } array ? new(array.Downcast<TBase, TDerived>()) : new((TDerived?)holder.Value);

    /// <summary>
    /// Each branch reaches the result type through its own implicit operator of OptionalHolder.
    /// </summary>
    public static OptionalHolder<TBase> Upcast<TDerived, TBase>(this OptionalHolder<TDerived> holder)
        where TBase : class
        where TDerived : class, TBase =>
        holder.IsArray ? holder.OptionalArray.Upcast<TDerived, TBase>() : holder.OptionalValue.Upcast<TDerived, TBase>();

    /// <inheritdoc cref="Downcast{TBase, TDerived}(Holder{TBase})"/>
    public static OptionalHolder<TDerived> Downcast<TBase, TDerived>(this OptionalHolder<TBase> holder)
        where TBase : class
        where TDerived : class, TBase =>
        holder.IsArray ? holder.OptionalArray.Downcast<TBase, TDerived>() : holder.OptionalValue.Downcast<TBase, TDerived>();

    /// <summary>Leaves out the first occurrence of this very object.</summary>
    public static Holder<T> Remove<T>(this Holder<T> holder, T item)
        where T : class
    {
        if (holder.Array is not { } array)
        {
            return ReferenceEquals(holder.Value, item) ? default : holder;
        }

        var index = Array.FindIndex(array, x => ReferenceEquals(x, item));
        // Taking one of two items leaves a bare value instead of an array of one: for index 0, 1 -
        // 0 picks the other. An array of one becomes an empty array, which is still not null.
        return (index, array.Length) switch
        {
            (< 0, _) => holder,
            (_, 2) => array[1 - index],
            _ => (T[])[.. array[..index], .. array[(index + 1)..]],
        };
    }

    /// <summary>
    /// The state is passed through to the predicate, so a caller can use a static lambda without a
    /// closure. An empty holder gives false.
    /// </summary>
    public static bool TryFind<T, TState>(
        this Holder<T> holder, Func<T, TState, bool> predicate, TState state, [MaybeNullWhen(false)] out T value)
    {
        foreach (var item in holder.Items)
        {
            if (predicate(item, state))
            {
                value = item;
                return true;
            }
        }

        value = default;
        return false;
    }
}
