namespace Gloamvale.Content.Pictures.Figures;

/// <summary>A value for each hand or foot, left and right as the figure itself says.</summary>
internal readonly record struct Sides(float Left, float Right)
{
    public static implicit operator Sides(float both) => new(both, both);

    public static Sides Lerp(Sides a, Sides b, float t) => new(float.Lerp(a.Left, b.Left, t), float.Lerp(a.Right, b.Right, t));
}
