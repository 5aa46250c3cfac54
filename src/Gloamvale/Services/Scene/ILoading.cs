using SystemAsync;

namespace Pelvane.Gloamvale.Pages;

/// <summary>The busy mark. It is shown, and the screen takes no input, while at least one piece of work holds it.</summary>
public interface ILoading
{
    bool IsLoading { get; }

    /// <summary>Holds the mark until the work has ended, however it ends.</summary>
    Task LoadingOn(AsyncAction starter, CancellationToken ct);

    /// <summary>Holds the mark from each value of one stream to a value of the other, until the token is cancelled.</summary>
    void LoadingOn<T>(IObservable<T> start, IObservable<T> end, CancellationToken cancellationToken);
}
