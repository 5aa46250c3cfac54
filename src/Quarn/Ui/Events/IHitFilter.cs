using System.Numerics;

namespace Quarn;

/// <summary>Narrows the area in which pointers meet an element and all below it.</summary>
public interface IHitFilter
{
    /// <summary>Whether a point of the world may hit.</summary>
    bool IsHit(Vector2 point);
}
