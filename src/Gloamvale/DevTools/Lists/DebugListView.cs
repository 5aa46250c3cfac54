using System.Collections;
using System.Reactive.Subjects;
using Pelvane.Gloamvale.Development;
using PvCommon.UI.Controls;

namespace InGame;

/// <summary>Rows that each do something of their own. Whoever fills the list again clears it first.</summary>
public sealed class DebugListView
{
    private readonly Subject<bool> _subjectItemClick = new();
    private readonly ListFrame _list;
    private List<DebugContentModel> _rows = [];

    public DebugListView(ColumnFrame frame)
    {
        _list = frame.AddList(static row => new DebugButtonContent(row));
        _list.View.ItemClicked.Subscribe<DebugContentModel>(row => _subjectItemClick.OnNext(((Func<bool>)row.Obj)()));
    }

    /// <summary>What the clicked row has answered.</summary>
    public IObservable<bool> ObserveItemClick => _subjectItemClick;

    public void Clear(bool resetScrollPosition)
    {
        _rows = [];
        _list.View.StartRoutine(Fill(_rows, resetScrollPosition ? 1 : _list.ScrollView.VerticalNormalizedPosition));
    }

    public void AddContent(string title, Func<bool> clickCallback) => _rows.Add(new DebugContentModel(_rows.Count, title, clickCallback));

    /// <summary>Shows all rows of a page at once, so that keys go on from its first one.</summary>
    private IEnumerator Fill(List<DebugContentModel> rows, float scrollPosition)
    {
        yield return null;
        if (rows == _rows)
        {
            _list.View.DataContext = rows;
            _list.ScrollTo(scrollPosition);
        }
    }
}
