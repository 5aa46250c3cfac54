namespace Quarn;

/// <summary>What an element's mesh gets beside its own triangles: outlines behind them, and a gradient over them.</summary>
public sealed class GraphicEffect
{
    private readonly Graphic _graphic;
    private Gradient _gradient = new(Color.White, Color.White);
    private bool _gradientEnabled;
    private Outline? _outline;
    private GradientOutline? _gradientOutline;

    internal GraphicEffect(Graphic graphic) => _graphic = graphic;

    /// <summary>A sharp line.</summary>
    public Outline? Outline
    {
        get => _outline;
        set => _graphic.Change(ref _outline, value);
    }

    /// <summary>Rings of shadows, behind the sharp line.</summary>
    public GradientOutline? GradientOutline
    {
        get => _gradientOutline;
        set => _graphic.Change(ref _gradientOutline, value);
    }

    /// <summary>Whether the gradient is shown. It keeps its colours while it is off.</summary>
    public bool GradientEnabled
    {
        get => _gradientEnabled;
        set => _graphic.Change(ref _gradientEnabled, value);
    }

    /// <summary>The gradient that is shown. Setting one switches it on.</summary>
    public Gradient? Gradient
    {
        get => _gradientEnabled ? _gradient : null;
        set
        {
            GradientEnabled = value is not null;
            if (value is var (color1, color2, direction))
            {
                SetGradation(color1, color2, direction);
            }
        }
    }

    /// <summary>Changes the gradient without switching it on.</summary>
    public void SetGradation(Color color1, Color color2, Axis direction) => _graphic.Change(ref _gradient, new Gradient(color1, color2, direction));
}
