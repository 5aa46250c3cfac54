using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Things;

/// <summary>Materials that many things share.</summary>
internal static class Paints
{
    public static readonly Material Steel = new(Palette.Parse("#C9D6EE")) { Metal = 0.45f, Gloss = 0.5f };
    public static readonly Material Iron = new(Palette.Parse("#8F97B8")) { Metal = 0.4f, Gloss = 0.4f };
    public static readonly Material Gold = new(Palette.Parse("#F8C64A")) { Metal = 0.25f, Gloss = 0.7f };
    public static readonly Material Silver = new(Palette.Parse("#E2E6F5")) { Metal = 0.35f, Gloss = 0.7f };
    public static readonly Material Copper = new(Palette.Parse("#DE8A55")) { Metal = 0.3f, Gloss = 0.6f };
    public static readonly Material Wood = new(Palette.Parse("#B27845")) { Gloss = 0.15f };
    public static readonly Material DarkWood = new(Palette.Parse("#80502F")) { Gloss = 0.15f };
    public static readonly Material Leather = new(Palette.Parse("#94593A")) { Gloss = 0.2f };
    public static readonly Material Bone = new(Palette.Parse("#F4EAD2")) { Gloss = 0.15f };
    public static readonly Material Paper = new(Palette.Parse("#FFF0CC")) { Gloss = 0 };
    public static readonly Material Glass = new(Palette.Parse("#D3F0F8")) { Gloss = 0.9f };
    public static readonly Material Cork = new(Palette.Parse("#B47A4C")) { Gloss = 0 };
    public static readonly Material Red = new(Palette.Parse("#E8434A")) { Gloss = 0.5f };
    public static readonly Material Blue = new(Palette.Parse("#3E8FE0")) { Gloss = 0.5f };
    public static readonly Material Green = new(Palette.Parse("#4FBF72")) { Gloss = 0.5f };
    public static readonly Material Violet = new(Palette.Parse("#9460D8")) { Gloss = 0.5f };
    public static readonly Material White = new(Palette.Parse("#FFF8EC")) { Gloss = 0.2f };
    public static readonly Material Black = new(Palette.Parse("#3B3552")) { Gloss = 0.5f };

    /// <summary>A gem that seems to hold some light.</summary>
    public static Material Gem(string color) => new(Palette.Parse(color)) { Gloss = 0.9f, Glow = 0.25f };
}
