/*
 * Holds four side widths as an immutable value with value equality. The shorter constructors chain
 * into the longer ones, so Margin(5) ends as 5 on every side.
 */
namespace PvCommon;

/// <summary>Widths of the four sides around something.</summary>
public readonly record struct Margin(int Left, int Top, int Right, int Bottom)
{
    public static readonly Margin Zero;

    /// <summary>
    /// Margin(2, 3) gives Left 2, Top 3, Right 2, Bottom 3.
    /// </summary>
    public Margin(int horizontalMargin, int verticalMargin)
        : this(horizontalMargin, verticalMargin, horizontalMargin, verticalMargin)
    {
    }

    public Margin(int margin)
        : this(margin, margin)
    {
    }

    public override int GetHashCode() =>
        ((Left * 374761393 + Top) * 374761393 + Right) * 374761393 + Bottom;

    public override string ToString() => $"Left:{Left}, Top:{Top}, Right:{Right}, Bottom:{Bottom}";
}
