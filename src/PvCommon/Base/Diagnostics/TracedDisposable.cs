using System.Reactive.Disposables;

namespace GeneratedCommon.Diagnostics;

/// <summary>Disposables that <see cref="ObjectStackTraceCounter"/> lists until they are disposed.</summary>
public static class TracedDisposable
{
    public static IDisposable Create(IDisposable disposable) => new CompositeDisposable(disposable, ObjectStackTraceCounter.CountUp());

    public static IDisposable Create(Action disposableAction) => Create(Disposable.Create(disposableAction));
}
