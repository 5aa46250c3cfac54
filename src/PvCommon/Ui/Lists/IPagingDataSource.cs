namespace PvCommon.UI.Controls;

/// <summary>Items on numbered pages, beginning with 1.</summary>
public interface IPagingDataSource<out TItem>
{
    IEnumerable<TItem> Items { get; }

    int Page { get; set; }

    /// <summary>The number of pages.</summary>
    int Count { get; }
}
