/*
 * Ties work to its owner: CacheableQuarnBehaviour answers with its CancelOnRelease token.
 */
namespace PvCommon.UI.Cache;

public interface ICancellationTokenSource
{
    CancellationToken CancellationToken { get; }
}
