namespace PvCommon.UI.Controls;

public partial class VirtualizingVerticalListView
{
    /// <summary>Knows where each row lies, downwards from the first, and has views for those in sight.</summary>
    private sealed class ListItemManager(VirtualizingVerticalListView owner)
    {
        private readonly List<VirtualizingListItem> _visibleItems = [];
        private int _first;

        // Sums of thousands of heights, which would drift in single precision.
        private double _firstTop;
        private double _totalHeight;

        public IReadOnlyList<VirtualizingListItem> VisibleItems => _visibleItems;

        public int Count { get; private set; }

        /// <summary>Where the first row in sight begins.</summary>
        public float FirstTop => (float)_firstTop;

        public float TotalHeight => (float)_totalHeight;

        public void Rewind() => (_first, _firstTop) = (0, 0);

        /// <summary>Hides all views and begins again with estimates. Answers how far that moves the first row in sight.</summary>
        public float Reset()
        {
            owner.ViewHolder.Clear();
            _visibleItems.Clear();
            Count = owner.ItemsSource?.Count ?? 0;

            var (former, step) = (_firstTop, (double)owner.DefaultContentSize + owner.Layout.Spacing);
            _first = Math.Min(_first, Math.Max(0, Count - 1));
            _firstTop = _first * step;
            _totalHeight = Math.Max(0, Count * step - owner.Layout.Spacing);
            return (float)(_firstTop - former);
        }

        /// <summary>Walks from the rows that were in sight before, so a short scroll is cheap in a list of any length.</summary>
        public VisibleIndexRange GetVisibleIndexRange(float top, float bottom)
        {
            while (_first > 0 && _firstTop > top)
            {
                _firstTop -= GetStep(--_first);
            }

            while (_first < Count - 1 && _firstTop + GetStep(_first) <= top)
            {
                _firstTop += GetStep(_first++);
            }

            var last = _first;
            for (var end = _firstTop + GetStep(last); last < Count - 1 && end < bottom;)
            {
                end += GetStep(++last);
            }

            return _visibleItems is []
                ? VisibleIndexRange.InitialzingRange with { Min = _first, Max = last }
                : new(_first, _visibleItems.Min(static x => x.Index), last, _visibleItems.Max(static x => x.Index));
        }

        /// <summary>Gives up the rows outside the range, and shows the missing one nearest to the anchor, if one is missing.</summary>
        public VirtualizingItemInfo? Update(VisibleIndexRange range, int anchor)
        {
            if (!range.IsChange && _visibleItems.Count == range.Max - range.Min + 1)
            {
                return null;
            }

            foreach (var gone in _visibleItems.FindAll(x => !range.Contains(x.Index)))
            {
                _visibleItems.Remove(gone);
                if (gone.View is { } view)
                {
                    owner._awaitingData.Remove(view);
                    owner.ViewHolder.Disable(gone.Item!, view);
                }
            }

            var missing = Enumerable.Range(range.Min, range.Max - range.Min + 1).Except(_visibleItems.Select(static x => x.Index)).ToList();
            if (missing is [])
            {
                return null;
            }

            var index = missing.MinBy(x => Math.Abs(x - anchor));
            var element = owner.ItemsSource![index];
            _visibleItems.Add(new(index, element, element is null ? null : owner.ViewHolder.Enable(element)));
            return new(_visibleItems[^1], index == anchor ? null : index < anchor);
        }

        /// <summary>Takes the height of a row in sight, and answers how much it has grown.</summary>
        public float SetHeight(int index, float height)
        {
            var growth = height - GetHeight(index);
            owner.HeightCache[index] = height;
            _totalHeight += growth;
            return growth;
        }

        private float GetHeight(int index) => owner.HeightCache.GetValueOrDefault(index) ?? owner.DefaultContentSize;

        private float GetStep(int index) => GetHeight(index) + owner.Layout.Spacing;
    }
}
