/*
 * Walks a canvas's tree depth first, each element before its children and siblings in order, and
 * hands each enabled graphic to the subclass together with what the elements above do to it. Each
 * element is read twice: once to gather groups, masks and reasons to stop, then to visit its
 * graphics. The context is passed by value, so what one branch changes doesn't reach its siblings.
 */
namespace Quarn;

/// <summary>Visits the active graphics of a canvas in drawing order.</summary>
internal abstract class GraphicWalk
{
    public void Run(Canvas canvas)
    {
        Visit(canvas.Transform, new GraphicContext(1, null, true), canvas);
        foreach (var guest in canvas.Guests)
        {
            if (guest.Exists())
            {
                // Guests come after the whole canvas, start without its clip or alpha, and don't
                // receive pointers.
                Visit(guest.Transform, new GraphicContext(1, null, false), canvas);
            }
        }
    }

    protected abstract void Visit(Graphic graphic, in GraphicContext context);

    /// <summary>Whether to go on with this component's element and all below it.</summary>
    protected virtual bool CanEnter(QuarnBehaviour component) => true;

    private void Visit(Transform node, GraphicContext context, Canvas canvas)
    {
        if (!node.Object.ActiveSelf)
        {
            return;
        }

        // A mask's own frame isn't cut: it may reach half a pixel beyond its edge.
        var (ownClip, ownShapedMask) = (context.Clip, context.ShapedMask);
        var components = node.Object.Components;
        var graphics = 0;
        for (var i = 0; i < components.Count; i++)
        {
            var component = components[i];
            if (!component.Enabled)
            {
                continue;
            }

            switch (component)
            {
                case Graphic:
                    graphics++;
                    break;
                case CanvasGroup group:
                    // Alphas multiply: 0.5 inside 0.8 gives 0.4. A group that turns pointers off
                    // can't be overruled further down. The element's own graphics feel the group
                    // too, even those listed before it.
                    context = context with
                    {
                        Alpha = context.Alpha * group.Alpha,
                        ReceivesPointer = context.ReceivesPointer && group.BlocksPointer,
                    };
                    break;
                case Mask mask:
                    var bounds = mask.Bounds;
                    // Clips only shrink on the way down. A mask without a shape leaves the outer
                    // shape in force.
                    context = context with
                    {
                        Clip = context.Clip?.Intersect(bounds) ?? bounds,
                        ShapedMask = mask.Shape is null ? context.ShapedMask : mask,
                    };
                    break;
                // Leaves out the other canvas's element and everything below it. A disabled canvas
                // was skipped above, so its elements are walked as part of this one.
                case Canvas inner when inner != canvas:
                    return;
            }

            if (!CanEnter(component))
            {
                return;
            }
        }

        for (var i = 0; graphics > 0 && i < components.Count; i++)
        {
            if (components[i] is Graphic { Enabled: true } graphic)
            {
                graphics--;
                Visit(graphic, context with { Clip = ownClip, ShapedMask = ownShapedMask });
            }
        }

        var children = node.Children;
        for (var i = 0; i < children.Count; i++)
        {
            Visit(children[i], context, canvas);
        }
    }
}
