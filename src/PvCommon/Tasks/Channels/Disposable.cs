using SystemAsync;

namespace TaskLibrary.Channels;

public static class Disposable
{
    /// <summary>Runs the action once, however often it is disposed.</summary>
    public static IDisposable Create(Action dispose) => new ActionDisposable(dispose);
}
