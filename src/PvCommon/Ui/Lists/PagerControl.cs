namespace PvCommon.UI.Controls;

/// <summary>Turns the pages of its source, without going beyond the ends.</summary>
public class PagerControl<TItem> : CommonView
{
    public required IPagingDataSource<TItem> ItemsSource { get; set; }

    public void MoveNext(int pages) => ItemsSource.Page = Math.Min(ItemsSource.Count, ItemsSource.Page + pages);

    public void MovePrevious(int pages) => ItemsSource.Page = Math.Max(1, ItemsSource.Page - pages);
}
