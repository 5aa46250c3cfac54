namespace Pelvane.Gloamvale;

/// <summary>Where a text stands in its window.</summary>
public enum DramaMessageAnchor
{
    UpperLeft,
    MiddleLeft,
    LowerLeft,
    UpperCenter,
    MiddleCenter,
    LowerCenter,
    UpperRight,
    MiddleRight,
    LowerRight,
}
