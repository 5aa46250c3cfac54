namespace Gloamvale.Content.Pictures.Marching;

/// <summary>How many threads the drawing may use.</summary>
internal static class Work
{
    public static ParallelOptions Options { get; } = new() { MaxDegreeOfParallelism = Environment.ProcessorCount };
}
