namespace PvCommon.Generator;

/// <summary>One text of the interface: its key, its Japanese text, which the program holds too, and its English one for whoever reads the code.</summary>
internal sealed record TermModel(string Key, string BuiltIn, string English);
