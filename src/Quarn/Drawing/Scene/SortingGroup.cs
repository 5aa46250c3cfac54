namespace Quarn;

/// <summary>Draws all renderers below its object as one, at its own place among the others.</summary>
public sealed class SortingGroup : Renderer
{
    private readonly RenderQueue _queue = new();

    public override void Draw(DrawList list) => _queue.Draw(Object.World, this, list);
}
