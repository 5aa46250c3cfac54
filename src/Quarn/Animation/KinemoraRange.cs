namespace Quarn;

/// <summary>A stretch of a clip between two labels, both ends included. Without labels it is the whole clip.</summary>
public readonly record struct KinemoraRange(string? StartLabel, int StartOffset, string? EndLabel, int EndOffset);
