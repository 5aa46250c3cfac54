namespace Quarn;

/// <summary>
/// A component that cameras show. Its sorting layer decides first what stands in front, then the order within the layer,
/// then depth (the smaller, the nearer), then age (the younger, the nearer).
/// </summary>
public abstract class Renderer : QuarnBehaviour
{
    public string SortingLayerName
    {
        get;
        set
        {
            SortingLayer = SortingLayers.IndexOf(value);
            field = value;
        }
    }

    = "Default";

    public int SortingOrder { get; set; }

    internal int SortingLayer { get; private set; } = SortingLayers.IndexOf("Default");

    /// <summary>Adds what the component shows, in the coordinates of the world.</summary>
    public abstract void Draw(DrawList list);

    /// <summary>The group or off-screen camera that draws this one; null leaves it to the other cameras.</summary>
    internal QuarnBehaviour? FindOwner()
    {
        for (var node = Transform; node is not null; node = node.Parent)
        {
            var components = node.Object.Components;
            for (var i = 0; i < components.Count; i++)
            {
                if (components[i] != this && components[i] is SortingGroup or Camera { Target: not null })
                {
                    return components[i];
                }
            }
        }

        return null;
    }
}
