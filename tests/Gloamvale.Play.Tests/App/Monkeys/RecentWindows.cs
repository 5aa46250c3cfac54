namespace Gloamvale.Play.Tests.App.Monkeys;

/// <summary>The models of the windows that are in front or just were. Each of them pays for one deal only.</summary>
internal sealed class RecentWindows
{
    /// <summary>A question may have stood before the window for long, so only frames without any window count.</summary>
    private const int ValidFrames = 60;

    private const int MostWindows = 4;

    private readonly List<object> _windows = [];
    private readonly HashSet<object> _used = new(ReferenceEqualityComparer.Instance);
    private int _framesWithout;

    public IEnumerable<object> Unused => _windows.Where(window => !_used.Contains(window));

    /// <summary>To be called after every frame.</summary>
    public void Note(object? front)
    {
        _framesWithout = front is null ? _framesWithout + 1 : 0;
        if (_framesWithout == ValidFrames)
        {
            Clear();
        }
        else if (front is not null && _windows.LastOrDefault() != front)
        {
            _windows.RemoveAll(window => window == front);
            _windows.Add(front);
            _windows.RemoveRange(0, Math.Max(0, _windows.Count - MostWindows));
        }
    }

    public bool Contains<TModel>() => _windows.OfType<TModel>().Any();

    public void Use(object window) => _used.Add(window);

    public void Clear()
    {
        _windows.Clear();
        _used.Clear();
    }

    public override string ToString() => string.Join(", ", _windows.Select(static window => window.GetType().Name));
}
