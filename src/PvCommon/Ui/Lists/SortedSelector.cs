using Quarn;

namespace PvCommon.UI.Controls;

/// <summary>A list whose views always stand in the order of its elements.</summary>
public class SortedSelector : Selector
{
    protected override void OnItemsUpdated()
    {
        base.OnItemsUpdated();
        var views = ItemsSource!.OfType<object>().Select(ViewHolder.GetViewByViewModel).OfType<QuarnObject>().ToArray();
        if (views.Length < 2)
        {
            return;
        }

        // From the last to the first, so that only views out of order move.
        views[^1].Transform.SetAsLastSibling();
        var next = views[^1].Transform.SiblingIndex;
        for (var i = views.Length - 2; i >= 0; i--)
        {
            var index = views[i].Transform.SiblingIndex;
            if (index < i || index > next)
            {
                views[i].Transform.SiblingIndex = --next;
            }
            else
            {
                next = index;
            }
        }
    }
}
