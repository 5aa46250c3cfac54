namespace Quarn;

/// <summary>What the keys of a track set.</summary>
public enum KinemoraChannel
{
    X,
    Y,

    /// <summary>Degrees, anticlockwise.</summary>
    Rotation,
    ScaleX,
    ScaleY,
    Opacity,

    /// <summary>The picture's number; -1 shows nothing.</summary>
    Cell,

    /// <summary>Higher ones are drawn in front; at first each part has its own number.</summary>
    Order,

    /// <summary>Sends the sprite of an instance part a request to play the clip of this number endlessly.</summary>
    Play,
}
