namespace Quarn;

/// <summary>Finds who handles an event, from an element upwards, and tells them.</summary>
internal static class EventBubbling
{
    /// <summary>The element itself or the nearest one above that has a handler of this kind.</summary>
    public static QuarnObject? FindHandler<T>(this QuarnObject? from)
        where T : class
    {
        for (var node = from; node is not null; node = node.Parent)
        {
            var components = node.Components;
            for (var i = 0; i < components.Count; i++)
            {
                if (components[i] is T && components[i].Enabled)
                {
                    return node;
                }
            }
        }

        return null;
    }

    /// <summary>Calls all handlers of this kind that the element has now; a failure in one stops no other.</summary>
    public static void Send<T, TArgument>(this QuarnObject? target, Action<T, TArgument> call, TArgument argument)
        where T : class
    {
        if (!target.Exists() || !target.ActiveInHierarchy)
        {
            return;
        }

        foreach (var component in target.Components.ToArray())
        {
            if (component is not T handler || !component.Enabled || component.IsDestroyed)
            {
                continue;
            }

            try
            {
                call(handler, argument);
            }
            catch (Exception exception)
            {
                Guard.Report(exception, component);
            }
        }
    }
}
