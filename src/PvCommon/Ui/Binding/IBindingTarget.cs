namespace PvCommon.UI.Controls;

/// <summary>Something that shows an object.</summary>
public interface IBindingTarget : IBindingMarker
{
    object? DataContext { get; set; }

    /// <summary>Each new data context, null included.</summary>
    IObservable<object?> DataContextChanged { get; }
}
