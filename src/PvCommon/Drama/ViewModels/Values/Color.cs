using GeneratedCommon.Data;

namespace Pelvane.Drama.ViewModels;

/// <summary>A colour in four bytes. The presets are new objects every time, since colours can be changed in place.</summary>
public sealed partial class Color : BindableBase
{
    /// <summary>Opaque black.</summary>
    public Color() => A = byte.MaxValue;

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

    public static Color Yellow => new(255, 255, 0);

    public static Color Blue => new(0, 0, 255);

    public static Color Red => new(255, 0, 0);

    public static Color Carmine => new(190, 0, 57);

    public static Color Green => new(0, 255, 0);

    public static Color LightBlue => new(173, 216, 230);

    public static Color FreshGreen => new(94, 218, 158);

    public static Color Orange => new(255, 165, 0);

    public static Color Pink => new(255, 153, 204);

    public static Color Purple => new(155, 48, 255);

    public static Color Black => new(0, 0, 0);

    [BindableProperty] public partial byte A { get; set; }

    [BindableProperty] public partial byte R { get; set; }

    [BindableProperty] public partial byte G { get; set; }

    [BindableProperty] public partial byte B { get; set; }
}
