using System.Diagnostics.CodeAnalysis;

namespace PvCommon;

/// <summary>The one loop behind the searches of lists and arrays, which needs neither closure nor boxed enumerator.</summary>
internal static class Search
{
    public static bool TryFind<TItems, TItem, TState>(
        TItems items, Func<TItem, TState, bool> predicate, TState state, [MaybeNullWhen(false)] out TItem found)
        where TItems : struct, IEnumerator<TItem>
    {
        while (items.MoveNext())
        {
            found = items.Current;
            if (predicate(found, state))
            {
                return true;
            }
        }

        found = default;
        return false;
    }

    public static InvalidOperationException NoMatch() => new("Sequence contains no matching element");
}
