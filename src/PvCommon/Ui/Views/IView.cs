namespace PvCommon.UI.Controls;

public interface IView
{
    /// <summary>Whether the view reacts to the player; it looks the same either way.</summary>
    bool IsEnabled { get; set; }

    bool IsVisible { get; set; }

    IObservable<PressEventPattern> Press { get; }

    /// <summary>The view was pressed and let go, however long it took.</summary>
    IObservable<ViewEventPattern> Click { get; }

    /// <summary>The view was let go too soon for <see cref="Hold"/>.</summary>
    IObservable<ViewEventPattern> ShortClick { get; }

    /// <summary>The view has been pressed for a while and still is.</summary>
    IObservable<ViewEventPattern> Hold { get; }
}
