using System.Collections;

namespace PvCommon.Diagnostics;

/// <summary>Joins values with a delimiter.</summary>
public sealed class SeparatedValue(char delimiter) : IEnumerable<string>
{
    private readonly List<string> _values = [];

    public char Delimiter => delimiter;

    public void Add(string value) => _values.Add(value);

    public IEnumerator<string> GetEnumerator() => _values.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    public override string ToString() => string.Join(delimiter, _values);
}
