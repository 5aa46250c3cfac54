namespace Gloamvale.Content.Sounds.Synthesis;

/// <summary>Repeatable random numbers, so that the same notation always gives the same file.</summary>
internal struct Noise(uint seed)
{
    private uint _state = seed * 2654435769u + 0x9E3779B9u | 1;

    /// <summary>From -1 to 1.</summary>
    public float Next()
    {
        _state ^= _state << 13;
        _state ^= _state >> 17;
        _state ^= _state << 5;
        return (int)_state * (1f / int.MaxValue);
    }

    /// <summary>From 0 to 1.</summary>
    public float NextPart() => (Next() + 1) / 2;
}
