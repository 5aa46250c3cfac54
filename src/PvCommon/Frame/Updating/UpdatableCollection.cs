using System.Diagnostics;

namespace PvCommon;

/// <summary>
/// Updates its items in the order in which they were added; one thread only. Items added during a pass join the next one.
/// </summary>
/// <param name="failed">
/// Told about an item's failure, after which the pass goes on. Without it, a failure ends the pass and reaches its caller.
/// </param>
public sealed class UpdatableCollection(Action<IUpdatable, Exception>? failed = null) : IUpdatable
{
    private readonly List<IUpdatable> _added = [];
    private readonly List<IUpdatable> _finished = [];
    private readonly List<IUpdatable> _items = [];

    public bool IsDisposed => false;

    /// <summary>The items that take part in passes; those just added don't count.</summary>
    public int Count => _items.Count;

    public void Add(IUpdatable updatable) => _added.Add(updatable);

    public void Update()
    {
        _items.AddRange(_added);
        _added.Clear();

        // By index: an item may end the program, which drains this very list.
        for (var i = 0; i < _items.Count; i++)
        {
            var item = _items[i];
            try
            {
                Update(item);
            }
            catch (Exception exception) when (failed is not null)
            {
                failed(item, exception);
            }
        }

        foreach (var item in _finished)
        {
            _items.Remove(item);
        }

        _finished.Clear();
    }

    /// <summary>Makes passes until no item is left, the handler returns true or the time is up.</summary>
    /// <returns>The items that did not finish in time, if any.</returns>
    public IUpdatable[]? Stop(Func<bool> loopHandler, TimeSpan timeout)
    {
        var start = Stopwatch.GetTimestamp();
        while (_items.Count > 0)
        {
            Update();
            if (loopHandler())
            {
                return null;
            }

            if (Stopwatch.GetElapsedTime(start) > timeout)
            {
                return [.. _items];
            }

            Thread.Sleep(1);
        }

        return null;
    }

    public void Dispose()
    {
    }

    private void Update(IUpdatable item)
    {
        try
        {
            item.Update();
        }
        finally
        {
            if (item.IsDisposed)
            {
                _finished.Add(item);
            }
        }
    }
}
