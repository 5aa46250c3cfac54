namespace Pelvane.Gloamvale;

/// <summary>What the slot holds. After a failure there is only the status.</summary>
public sealed record CloudStorageReadResult(
    CloudStorageRequestStatus Status, string? Description = null, DateTimeOffset? LastModifiedTimestamp = null, byte[]? Data = null);
