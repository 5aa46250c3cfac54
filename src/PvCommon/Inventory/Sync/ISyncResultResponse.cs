namespace GeneratedCommon.Repository;

/// <summary>Carries a complete state of the player.</summary>
public interface ISyncResultResponse<out T>
{
    T SyncResult { get; }
}
