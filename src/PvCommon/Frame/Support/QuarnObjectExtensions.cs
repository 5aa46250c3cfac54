/*
 * Instantiates a template, puts the copy under a parent and then sets its layer. The overload for
 * a parent object takes the layer from that parent, and the generic one looks up a component on
 * the finished copy.
 */
using Quarn;

namespace PvCommon.Support.Quarn;

/// <summary>Makes copies of templates. Under a parent object, a copy and all below it take the parent's layer.</summary>
public static class QuarnObjectExtensions
{
    /// <summary>
    /// Without a parent the layer is null too, and the copy keeps the layers it came with.
    /// </summary>
    public static QuarnObject Create(this Template template, QuarnObject? parent, bool worldPositionStays = false) =>
        template.Create(parent?.Transform, worldPositionStays, parent?.Layer);

    public static QuarnObject Create(this Template template, Transform? parent, bool worldPositionStays, int? layer)
    {
        var copy = template.Instantiate();
        if (!copy.Exists())
        {
            return copy;
        }

        // If the parent is gone, the copy stays where it was instantiated, but a given layer is
        // still applied.
        if (parent is not null && parent.Object.Exists())
        {
            copy.Transform.SetParent(parent, worldPositionStays);
        }

        if (layer is { } number)
        {
            copy.SetLayerRecursively(number);
        }

        return copy;
    }

    /// <summary>The copy's component, if it has one.</summary>
    public static TComponent? Create<TComponent>(this Template template, QuarnObject? parent, bool worldPositionStays = false)
        where TComponent : class => template.Create(parent, worldPositionStays).GetComponent<TComponent>();

    /// <summary>
    /// Goes down through all descendants, replacing any layers of their own.
    /// </summary>
    public static void SetLayerRecursively(this QuarnObject target, int layer)
    {
        target.Layer = layer;
        foreach (var child in target.Transform.Children)
        {
            child.Object.SetLayerRecursively(layer);
        }
    }
}
