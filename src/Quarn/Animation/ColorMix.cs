namespace Quarn;

/// <summary>Moves every pixel's colour towards one colour; that colour's alpha says how far.</summary>
public sealed class ColorMix : DrawEffect
{
    public Color Color { get; set; } = Color.Clear;
}
