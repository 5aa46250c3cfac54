using System.Numerics;

namespace Gloamvale.Content.Pictures.Rendering;

/// <summary>A parallel camera that looks down at the figures from the south.</summary>
/// <param name="PixelsPerUnit">Pixels of the finished picture for the edge of one floor cell.</param>
/// <param name="Pitch">Degrees below the horizon.</param>
internal sealed record View(float PixelsPerUnit, float Pitch)
{
    /// <summary>Samples along each edge of a pixel.</summary>
    public int Samples { get; init; } = 2;

    /// <summary>Width of the outline in pixels.</summary>
    public float Outline { get; init; } = 2;

    /// <summary>Towards the light, from the upper left and the front.</summary>
    public Vector3 Lamp { get; init; } = Vector3.Normalize(new Vector3(-0.5f, 0.95f, 0.62f));

    public Vector3 Forward => new(0, -MathF.Sin(Pitch * MathF.PI / 180), -MathF.Cos(Pitch * MathF.PI / 180));
    public Vector3 Up => new(0, MathF.Cos(Pitch * MathF.PI / 180), -MathF.Sin(Pitch * MathF.PI / 180));

    /// <summary>Where a place of the scene appears: units to the right and upwards, and its distance.</summary>
    public Vector3 Project(Vector3 place) => new(place.X, Vector3.Dot(place, Up), Vector3.Dot(place, Forward));
}
