namespace Quarn;

/// <summary>A control whose look follows the canvas groups above it.</summary>
internal interface IGroupedControl
{
    void RefreshState();
}
