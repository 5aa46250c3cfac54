namespace PvCommon.UI.Controls;

/// <summary>An element with a place among its siblings.</summary>
public interface IOrderableObject
{
    float Order { get; }
}
