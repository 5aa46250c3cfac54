namespace PvCommon.UI.Controls;

/// <summary>
/// Offers services to everything below a node, and finds them from there. The nearest node that has the key answers, even
/// if its value is null. A service is found by exactly the type that it was offered as.
/// </summary>
public static partial class CompositeExtensions
{
    /// <summary>Climbs the whole view tree, so look a service up once at the start, not in every frame.</summary>
    public static T? GetDataBagValue<T>(this IComposite composite) => composite.GetDataBagValue<T>(typeof(T).Name);

    /// <inheritdoc cref="GetDataBagValue{T}(IComposite)"/>
    public static T? GetDataBagValue<T>(this IComposite composite, string key) => Find<T>(composite, key, null);

    /// <summary>Finds a service that can't be missing.</summary>
    public static T RequireDataBagValue<T>(this IComposite composite)
        where T : class =>
        composite.GetDataBagValue<T>() ?? throw new InvalidOperationException($"There is no {typeof(T).Name} above {composite.GetType().Name}.");

    public static DataBagRegistration SetDataBagValue<T>(this IComposite composite, T value) =>
        composite.SetDataBagValue(typeof(T).Name, value);

    public static DataBagRegistration SetDataBagValue<T>(this IComposite composite, string key, T value)
    {
        object? stored = value;
        composite.DataBag[key] = stored;
        return new DataBagRegistration(composite, key, stored);
    }

    private static T? Find<T>(IComposite composite, string key, HashSet<IComposite>? visited)
    {
        if (composite.DataBag.TryGetValue(key, out var value))
        {
            return value is null ? default : (T)value;
        }

        // Two nodes on one object share their parents, and those of the root object even are each other's.
        visited ??= new HashSet<IComposite>(ReferenceEqualityComparer.Instance);
        visited.Add(composite);
        foreach (var parent in composite.Parents)
        {
            if (!visited.Contains(parent)
                && Find<T>(parent, key, visited) is { } found
                && !EqualityComparer<T>.Default.Equals(found, default))
            {
                return found;
            }
        }

        return default;
    }
}
