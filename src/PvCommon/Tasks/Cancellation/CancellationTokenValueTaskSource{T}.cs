using System.Threading.Tasks.Sources;

namespace GeneratedCommon.Tasks;

/// <inheritdoc/>
public sealed class CancellationTokenValueTaskSource<T>(CancellationToken ct)
    : CancellationTokenValueTaskSource(ct), IValueTaskSource<T?>
{
    T? IValueTaskSource<T?>.GetResult(short token) => default;
}
