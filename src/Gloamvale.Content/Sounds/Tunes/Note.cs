namespace Gloamvale.Content.Sounds.Tunes;

/// <summary>A note of a tune. Start and length are in beats.</summary>
internal readonly record struct Note(double Start, double Length, int Pitch, float Force)
{
    public double End => Start + Length;
}
