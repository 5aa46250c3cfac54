using System.Numerics;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>Where those things of the village stand that glow, smoke or float. Its picture is painted from these points too.</summary>
public static class Landmarks
{
    /// <summary>How far above its foot a lantern shines.</summary>
    public const float LampHeight = 78;

    public static Vector2 House { get; } = new(36, 96);

    public static Vector2 Gate { get; } = new(258, 24);

    public static Vector2 Balloon { get; } = new(-212, -378);

    public static Vector2 Pond { get; } = new(236, -152);

    public static IReadOnlyList<Vector2> Lanterns { get; } = [new(-52, 24), new(232, -96), new(-250, -104), new(104, -282)];
}
