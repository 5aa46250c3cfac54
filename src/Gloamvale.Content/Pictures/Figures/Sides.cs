namespace Gloamvale.Content.Pictures.Figures;

/// <summary>A value for each hand or foot, as the figure itself says left and right.</summary>
internal readonly record struct Sides(float Left, float Right)
{
    public static implicit operator Sides(float both) => new(both, both);
}
