namespace Quarn;

/// <summary>Remembers which elements need a new layout, and lays out only those.</summary>
internal sealed class LayoutQueue
{
    /// <summary>Two elements that keep resizing each other must not stop the program.</summary>
    private const int MostRuns = 10000;

    private readonly List<RectTransform> _marked = [];
    private bool _isRunning;

    /// <summary>The element's wishes or its children changed: all controllers from here upwards have to run again.</summary>
    public void Mark(RectTransform rect)
    {
        RectTransform? top = null;
        for (var node = rect; node is not null; node = node.Parent as RectTransform)
        {
            if (IsControlled(node))
            {
                node.NeedsLayout = true;
                top = node;
            }
            else if (node != rect)
            {
                break;
            }
        }

        Add(top);
    }

    public void MarkResized(RectTransform rect)
    {
        if (IsControlled(rect))
        {
            rect.NeedsLayout = true;
            Add(rect);
        }

        // While the layout runs, the parent sets this size itself and needs no second run.
        if (!_isRunning && rect.Parent is RectTransform parent && IsControlled(parent))
        {
            Mark(parent);
        }
    }

    public void Run()
    {
        if (_marked.Count == 0)
        {
            return;
        }

        _isRunning = true;
        for (var i = 0; i < _marked.Count && i < MostRuns; i++)
        {
            var rect = _marked[i];
            if (rect.NeedsLayout && rect.Object.ActiveInHierarchy)
            {
                Arrange(rect, Axis.Horizontal);
                Arrange(rect, Axis.Vertical);
            }
        }

        _marked.Clear();
        _isRunning = false;
    }

    private static bool IsControlled(RectTransform rect) => rect.Object?.GetComponent<ILayoutController>() is not null;

    private static void Arrange(RectTransform rect, Axis axis)
    {
        var components = rect.Object.Components;
        for (var i = 0; i < components.Count; i++)
        {
            if (components[i] is ILayoutController controller && components[i].Enabled)
            {
                try
                {
                    controller.Arrange(axis);
                }
                catch (Exception exception)
                {
                    Guard.Report(exception, controller);
                }
            }
        }

        var children = rect.Children;
        for (var i = 0; i < children.Count; i++)
        {
            if (children[i] is RectTransform { NeedsLayout: true } child && child.Object.ActiveSelf)
            {
                Arrange(child, axis);
            }
        }

        if (axis == Axis.Vertical)
        {
            rect.NeedsLayout = false;
        }
    }

    private void Add(RectTransform? rect)
    {
        if (rect is not null && (_marked.Count == 0 || _marked[^1] != rect))
        {
            _marked.Add(rect);
        }
    }
}
