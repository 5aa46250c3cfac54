using GeneratedCommon;
using GeneratedCommon.Api;
using PvCommon.Common;
using PvCommon.Inventories;
using PvCommon.Loader.Quarn;
using PvCommon.Storage;

namespace PvCommon.Loader;

/// <summary>Downloads what a storage lacks, one resource after the other.</summary>
public sealed class AssetBundlePreloader
{
    private readonly IStorage _storage;
    private readonly ItemHolder<Fraction<int>> _loadingInfo;

    public AssetBundlePreloader(IEnumerable<IResourceInfo?> resourceInfos, IStorage storage)
    {
        _storage = storage;
        TargetResources = [.. resourceInfos.OfType<IResourceInfo>().Where(info => !info.IsCached(storage))];
        _loadingInfo = new(new Fraction<int>(0, TargetResources.Length), synchronized: true);
    }

    public IResourceInfo[] TargetResources { get; }

    /// <summary>How many of them are there.</summary>
    public INotifyItemChangedItem<Fraction<int>> LoadingInfo => _loadingInfo;

    /// <param name="autoRetryThreshold">How many attempts are made before each question.</param>
    /// <param name="confirmRetryAsync">Asks whether to go on trying; without it, the answer is no.</param>
    /// <param name="ct">Is heeded between attempts.</param>
    /// <param name="progressUpdated">Hears the share that is done.</param>
    public async Task PreloadAllAsync(
        int autoRetryThreshold, Func<ConfirmRetryArg, Task<bool>>? confirmRetryAsync, CancellationToken ct, IProgress<float>? progressUpdated = null)
    {
        foreach (var (index, target) in TargetResources.Index())
        {
            await PreloadAsync(target, Math.Max(autoRetryThreshold, 1), confirmRetryAsync, ct);
            _loadingInfo.Update(new Fraction<int>(index + 1, TargetResources.Length));
            progressUpdated?.Report((index + 1f) / TargetResources.Length);
        }

        ct.ThrowIfCancellationRequested();
    }

    /// <inheritdoc cref="PreloadAllAsync(int, Func{ConfirmRetryArg, Task{bool}}, CancellationToken, IProgress{float})"/>
    public Task PreloadAllAsync(int autoRetryThreshold, Func<ConfirmRetryArg, Task<bool>>? confirmRetryAsync, IProgress<float>? progressUpdated = null) =>
        PreloadAllAsync(autoRetryThreshold, confirmRetryAsync, CancellationToken.None, progressUpdated);

    private async Task PreloadAsync(IResourceInfo target, int attempts, Func<ConfirmRetryArg, Task<bool>>? confirmRetryAsync, CancellationToken ct)
    {
        for (var failures = 1; ; failures++)
        {
            ct.ThrowIfCancellationRequested();

            // The download before this one may have been large.
            GC.Collect();
            try
            {
                await target.GetBytesLoader(_storage).LoadAsync();
                return;
            }
            catch (Exception exception)
            {
                if (failures % attempts == 0
                    && (confirmRetryAsync is null || !await confirmRetryAsync(new ConfirmRetryArg(exception, target.Url!, null!, failures / attempts))))
                {
                    throw new ResourceLoaderException(exception.Message, target.Url, exception);
                }
            }
        }
    }
}
