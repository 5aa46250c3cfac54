using System.Reactive.Disposables;

namespace GeneratedCommon.Tasks;

/// <summary>
/// Several tokens in one argument, each under a key that says what its cancellation means. Two bundles are equal when they
/// share one array.
/// </summary>
public readonly record struct CancellationTokenBundle<TDiscriminator>
{
    private readonly (TDiscriminator Key, CancellationToken Token)[]? _tokens;

    /// <summary>Keeps the array itself.</summary>
    public CancellationTokenBundle((TDiscriminator Key, CancellationToken Token)[] tokens) => _tokens = tokens;

    public CancellationTokenBundle(IEnumerable<(TDiscriminator Key, CancellationToken Token)> tokens) => _tokens = [.. tokens];

    public static CancellationTokenBundle<TDiscriminator> None => default;

    /// <summary>The first key whose token is cancelled; the default key when none is.</summary>
    public TDiscriminator? IsCancellationRequested => Tokens.FirstOrDefault(static x => x.Token.IsCancellationRequested).Key;

    private (TDiscriminator Key, CancellationToken Token)[] Tokens => _tokens ?? [];

    /// <summary>The first token under a key; one that is never cancelled when there is none.</summary>
    public CancellationToken this[TDiscriminator key] =>
        Tokens.FirstOrDefault(x => EqualityComparer<TDiscriminator>.Default.Equals(x.Key, key)).Token;

    /// <summary>Calls back with the key of every token that is cancelled, at once for those that already are.</summary>
    public IDisposable Register(Action<TDiscriminator> callback) =>
        new CompositeDisposable(Tokens.Select(x => (IDisposable)x.Token.Register(() => callback(x.Key))));

    public CancellationTokenBundle<TOther> Convert<TOther>(Func<TDiscriminator, TOther> converter) =>
        new(Tokens.Select(x => (converter(x.Key), x.Token)));
}
