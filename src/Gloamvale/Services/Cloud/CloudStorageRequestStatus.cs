namespace Pelvane.Gloamvale;

/// <param name="ErrorMessage">What went wrong, as the player reads it.</param>
public sealed record CloudStorageRequestStatus(string? ErrorMessage)
{
    public static CloudStorageRequestStatus Success { get; } = new(ErrorMessage: null);

    /// <summary>The slot was never written.</summary>
    public static CloudStorageRequestStatus NotFound { get; } = new("ファイルが見つからない");

    public bool IsSuccess => string.IsNullOrEmpty(ErrorMessage);
}
