namespace PvCommon.UI.Controls;

/// <summary>A list that remembers which of its elements is selected.</summary>
public interface ISelectableCollection
{
    int? SelectedIndex { get; set; }

    object? SelectedItem { get; set; }

    IObservable<int?> SelectionChanged { get; }
}
