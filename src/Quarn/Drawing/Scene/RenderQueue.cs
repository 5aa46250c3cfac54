/*
 * Collects the running renderers that belong to one owner, sorts them and draws them in that
 * order. A SortingGroup among them draws its members through its own queue, so this list isn't
 * cleared while it is being walked.
 */
namespace Quarn;

/// <summary>Draws the renderers of one owner from back to front.</summary>
internal sealed class RenderQueue
{
    private readonly List<Entry> _entries = [];

    public void Draw(World world, QuarnBehaviour? owner, DrawList list)
    {
        _entries.Clear();
        foreach (var renderer in world.Get<DrawPasses>().Renderers)
        {
            if (renderer.IsRunning && renderer.FindOwner() == owner)
            {
                _entries.Add(new Entry(renderer, renderer.SortingLayer, renderer.SortingOrder, renderer.Transform.Position.Z, _entries.Count));
            }
        }

        _entries.Sort();
        foreach (var entry in _entries)
        {
            // An exception is reported for its renderer, and the rest are still drawn.
            try
            {
                entry.Renderer.Draw(list);
            }
            catch (Exception exception)
            {
                Guard.Report(exception, entry.Renderer);
            }
        }
    }

    private readonly record struct Entry(Renderer Renderer, int Layer, int Order, float Depth, int Age) : IComparable<Entry>
    {
        /// <summary>
        /// Larger depths come first, so 5 is drawn before 2. Age settles ties, because List.Sort
        /// may reorder equal entries.
        /// </summary>
        public int CompareTo(Entry other) =>
            Layer != other.Layer ? Layer.CompareTo(other.Layer)
            : Order != other.Order ? Order.CompareTo(other.Order)
            : Depth != other.Depth ? other.Depth.CompareTo(Depth)
            : Age.CompareTo(other.Age);
    }
}
