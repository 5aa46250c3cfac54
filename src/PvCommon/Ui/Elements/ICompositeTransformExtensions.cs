using Quarn;

namespace PvCommon.UI.Controls;

public static class ICompositeTransformExtensions
{
    /// <summary>The nodes of the view tree above an element: those on the nearest object that has any, else those of the root.</summary>
    public static IComposite[] GetVisualParent(this Transform transform)
    {
        for (var node = transform.Parent; node is not null; node = node.Parent)
        {
            if (GetComposites(node.Object) is { Length: > 0 } parents)
            {
                return parents;
            }
        }

        return transform.Object.World.Find<FrameworkRootElement>() is { } root ? GetComposites(root.Object) : [];
    }

    private static IComposite[] GetComposites(QuarnObject node) => [.. node.GetComponents<IComposite>()];
}
