namespace PvCommon.Geometry;

/// <summary>What a tree does when a point is added that it already holds.</summary>
public enum AddDuplicateBehavior
{
    Skip = 0,
    Error = 1,
    Update = 2,
}
