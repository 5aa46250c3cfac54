/*
 * Lets the compiler infer the value type, so Args(1, 2) needs no type argument.
 */
namespace TaskNavigation;

public static class ValueChangedEvent
{
    public static ValueChangedEventArgs<T> Args<T>(T oldValue, T newValue) => new(oldValue, newValue);
}
