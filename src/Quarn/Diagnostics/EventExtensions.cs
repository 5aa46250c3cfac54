/*
 * Calls the handlers one by one, because an exception inside a combined delegate would end the
 * whole call, and reports failures to Guard under the given source.
 */
namespace Quarn;

/// <summary>Raises events so that a handler that fails stops no other.</summary>
internal static class EventExtensions
{
    public static void Raise(this Action? handlers, object source)
    {
        foreach (var handler in Delegate.EnumerateInvocationList(handlers))
        {
            Guard.Run(handler, source);
        }
    }

    public static void Raise<T>(this Action<T>? handlers, T value, object source)
    {
        foreach (var handler in Delegate.EnumerateInvocationList(handlers))
        {
            // Caught here because Guard.Run takes no argument for the handler; wrapping each call
            // would allocate a closure.
            try
            {
                handler(value);
            }
            catch (Exception exception)
            {
                Guard.Report(exception, source);
            }
        }
    }
}
