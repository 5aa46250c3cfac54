namespace Pelvane.Gloamvale;

/// <summary>Pours arrows of one kind together, so that they take up fewer places.</summary>
internal static class ArrowStacks
{
    private const int MaxCount = 99;

    /// <summary>Fills each stack from the ones after it. The arrows stay in the items that are kept; empty ones are left out.</summary>
    public static List<Item> Merge(IEnumerable<Item> arrows)
    {
        var kept = new List<Item>();
        foreach (var stack in arrows)
        {
            if (kept.LastOrDefault() is { Value: < MaxCount } last)
            {
                var moved = Math.Min(MaxCount - last.Value, stack.Value);
                last.Value += moved;
                stack.Value -= moved;
                if (stack.Value < 1)
                {
                    continue;
                }
            }

            kept.Add(stack);
        }

        return kept;
    }
}
