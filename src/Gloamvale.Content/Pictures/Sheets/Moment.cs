namespace Gloamvale.Content.Pictures.Sheets;

/// <summary>How a picture stands at one moment. Places are in units of a sprite animation, 40 to a floor cell.</summary>
internal readonly record struct Moment(float X, float Y)
{
    public float ScaleX { get; init; } = 1;
    public float ScaleY { get; init; } = 1;

    public float Scale
    {
        init => (ScaleX, ScaleY) = (value, value);
    }

    /// <summary>Degrees, anticlockwise.</summary>
    public float Rotation { get; init; } = 0;
    public float Opacity { get; init; } = 1;
}
