namespace Quarn;

/// <summary>Draws that decide nothing, such as where a cat walks. A test that must take the same course twice sets a seeded generator.</summary>
public static class CosmeticRandom
{
    /// <summary>For the main thread only.</summary>
    public static Random Shared { get; set; } = Random.Shared;
}
