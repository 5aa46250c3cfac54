namespace Pelvane.Gloamvale.Pages;

/// <summary>Tells when the game stops and when it goes on.</summary>
public interface ISuspend
{
    /// <summary>The window is minimized or closed.</summary>
    IObservable<Null?> PausedOrQuitted { get; }

    /// <summary>The window is shown again.</summary>
    IObservable<Null?> ReturnFromSuspend { get; }
}
