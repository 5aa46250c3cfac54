namespace GeneratedCommon.Text;

public static class BoyerMoore
{
    /// <summary>Where the pattern first occurs, counted from the range's start; -1 when it doesn't.</summary>
    public static int IndexOf(byte[] data, int offset, int length, byte[] pattern, int patternOffset, int patternLength) =>
        data.AsSpan(offset, length).IndexOf(pattern.AsSpan(patternOffset, patternLength));
}
