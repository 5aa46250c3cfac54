/*
 * Pairs an old and a new value; pairs are equal when both parts are.
 */
namespace GeneratedCommon.Common;

public readonly record struct ChangedValue<T>(T OldValue, T NewValue);
