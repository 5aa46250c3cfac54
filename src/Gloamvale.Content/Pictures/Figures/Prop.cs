namespace Gloamvale.Content.Pictures.Figures;

/// <summary>What a figure holds for the length of one movement.</summary>
internal enum Prop
{
    None,
    Bread,
    Flask,
    Scroll,
    Bow,
}
