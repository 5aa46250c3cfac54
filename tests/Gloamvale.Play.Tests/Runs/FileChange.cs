namespace Gloamvale.Play.Tests.Runs;

/// <summary>What is about to happen to a file.</summary>
/// <param name="Name">The file; empty for a whole folder.</param>
/// <param name="NeedsRoom">Whether it is written, and not deleted or renamed.</param>
/// <param name="Content">What it will hold, unless it is a copy.</param>
internal sealed record FileChange(string Name, bool NeedsRoom, byte[]? Content = null);
