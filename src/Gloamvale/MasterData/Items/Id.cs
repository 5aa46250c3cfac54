using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>An id in a saved list, where it is an item of its own.</summary>
[Alias<int>(Key = true)]
public readonly partial struct Id;
