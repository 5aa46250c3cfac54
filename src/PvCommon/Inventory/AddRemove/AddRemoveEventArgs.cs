/*
 * Pairs a change's kind with its value, which is the default for the bulk marks.
 */
namespace GeneratedCommon.Data;

public readonly record struct AddRemoveEventArgs<TValue>(ChangeType Type, TValue? Value);
