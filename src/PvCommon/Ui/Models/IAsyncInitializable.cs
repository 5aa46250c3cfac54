namespace PvCommon.ComponentModel;

/// <summary>A view model that has something to prepare before a view shows it.</summary>
public interface IAsyncInitializable
{
    Task InitializeAsync(CancellationToken ct);
}
