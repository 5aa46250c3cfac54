/*
 * Carries a value before and after a change; two with equal values are equal.
 */
namespace TaskNavigation;

public readonly record struct ValueChangedEventArgs<T>(T OldValue, T NewValue);
