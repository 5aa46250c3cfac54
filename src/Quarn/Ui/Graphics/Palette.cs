/*
 * Holds fixed colours that elements start from: a new Panel takes Panel for its area and Line for
 * its line, and a new Text takes Text, until their own properties set something else.
 */
namespace Quarn;

/// <summary>The colours that every screen is made of.</summary>
public static class Palette
{
    public static readonly Color Ink = Color.FromRgb(0x1E2234);
    public static readonly Color Panel = Color.FromRgb(0x2B3050);
    public static readonly Color Raised = Color.FromRgb(0x3A4166);
    public static readonly Color Line = Color.FromRgb(0x5A639A);
    public static readonly Color Text = Color.FromRgb(0xFFF4DC);
    public static readonly Color Muted = Color.FromRgb(0xA9B0D0);
    public static readonly Color Gold = Color.FromRgb(0xF0BE48);
    public static readonly Color Red = Color.FromRgb(0xE24840);
    public static readonly Color Green = Color.FromRgb(0x5CCE8C);
    public static readonly Color Blue = Color.FromRgb(0x3A80B0);
    public static readonly Color Outline = Color.FromRgb(0x291A33);
}
