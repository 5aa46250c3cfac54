using GeneratedCommon.Data;

namespace Pelvane.Drama.ViewModels;

/// <summary>A colour in four bytes. The presets are new objects every time, since colours can be changed in place.</summary>
public sealed partial class Color : BindableBase
{
    public Color(byte r, byte g, byte b)
        : this(byte.MaxValue, r, g, b)
    {
    }

    public Color(byte a, byte r, byte g, byte b) => (A, R, G, B) = (a, r, g, b);

    public Color(Color color)
        : this(color.A, color.R, color.G, color.B)
    {
    }

    public static Color White => new(255, 255, 255);

    public static Color Black => new(0, 0, 0);

    [BindableProperty] public partial byte A { get; set; }

    [BindableProperty] public partial byte R { get; set; }

    [BindableProperty] public partial byte G { get; set; }

    [BindableProperty] public partial byte B { get; set; }
}
