namespace InGame;

/// <summary>How full a character is. Satiety never leaves the range from 0 to its maximum.</summary>
public readonly record struct SatietyData
{
    public SatietyData(int satiety, int maxSatiety)
    {
        MaxSatiety = Math.Max(1, maxSatiety);
        Satiety = Math.Clamp(satiety, 0, MaxSatiety);
    }

    public int Satiety { get; }

    public int MaxSatiety { get; }
}
