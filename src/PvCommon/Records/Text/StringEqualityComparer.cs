namespace GeneratedCommon.Text;

public readonly struct StringEqualityComparer : IEqualityComparer<string>
{
    public bool Equals(string? x, string? y) => string.Equals(x, y);

    public int GetHashCode(string text) => text.GetHashCode();
}
