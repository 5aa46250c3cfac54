namespace GeneratedCommon;

/// <summary>Hands a repository to the records that ask for one and passes over everything else.</summary>
public static class DependentExtensions
{
    public static void SetRepository<T>(object? item, T repository) => (item as IDependent<T>)?.SetRepository(repository);

    public static void SetRepository<TItem, T>(IEnumerable<TItem>? items, T repository)
    {
        foreach (var item in items ?? [])
        {
            SetRepository((object?)item, repository);
        }
    }

    /// <summary>Hands the repository to a record that the game itself has made, and returns the record.</summary>
    public static TItem With<TItem, T>(this TItem item, T repository)
        where TItem : IDependent<T>?
    {
        item?.SetRepository(repository);
        return item;
    }

    public static IEnumerable<TItem> With<TItem, T>(this IEnumerable<TItem>? items, T repository)
        where TItem : IDependent<T>? =>
        items?.Select(item => item.With(repository)) ?? [];

    public static TItem[] With<TItem, T>(this TItem[]? items, T repository)
        where TItem : IDependent<T>? =>
        [.. ((IEnumerable<TItem>?)items).With(repository)];
}
