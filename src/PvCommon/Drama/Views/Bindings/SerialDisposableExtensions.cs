using System.Reactive.Disposables;

namespace Pelvane.Drama.Views.Quarn;

internal static class SerialDisposableExtensions
{
    /// <summary>Ends the bindings to the former view model, then makes those to the new one.</summary>
    public static void Rebind<T>(this SerialDisposable slot, T? source, Action<T, CompositeDisposable> bind)
        where T : class
    {
        slot.Disposable = null;
        if (source is not null)
        {
            var bindings = new CompositeDisposable();
            slot.Disposable = bindings;
            bind(source, bindings);
        }
    }
}
