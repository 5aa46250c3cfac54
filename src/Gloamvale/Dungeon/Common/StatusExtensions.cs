namespace InGame;

public static class StatusExtensions
{
    /// <summary>What a status is called; some have no name, because nobody should notice them.</summary>
    public static string GetDisplayName(this StatusType type) => StatusInfo.Find(type)?.Name?.Invoke() ?? "";

    extension(BundlePath)
    {
        /// <summary>The mark over a character in this state, or null if the state shows none.</summary>
        public static string? GetStatusIcon(StatusType statusType) =>
            StatusInfo.Find(statusType)?.Mark is { } mark ? $"Kinemora/effect_status/Prefab/effect_status_{mark}" : null;
    }
}
