using System.Diagnostics.CodeAnalysis;

namespace PvCommon.UI.Controls;

public static class ViewBindingExtensions
{
    [return: NotNullIfNotNull(nameof(view))]
    public static T? WithDataContext<T>(this T? view, object? item)
        where T : class, IBindingTarget
    {
        if (view is not null)
        {
            view.DataContext = item;
        }

        return view;
    }

    /// <summary>Fills the list with a new view for each item.</summary>
    public static void CreateListView<TView, TItem>(this ICollection<TView> views, IEnumerable<TItem> items, Func<TView> create)
        where TView : class, IBindingTarget
    {
        views.Clear();
        foreach (var item in items)
        {
            views.Add(create().WithDataContext(item));
        }
    }
}
