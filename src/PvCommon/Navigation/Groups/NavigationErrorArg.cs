namespace TaskNavigation.GroupNavigation;

/// <summary>A failed group. Whoever hears of it may choose what comes next.</summary>
public sealed class NavigationErrorArg(Exception exception, string? key, string? failbackNavigateKey = null)
{
    public Exception Exception { get; } = exception;

    /// <summary>The group that was running.</summary>
    public string? Key { get; } = key;

    public NavigationFailbackMethod FailbackMethod { get; set; }

    /// <summary>Where <see cref="NavigationFailbackMethod.NavigateTo"/> leads.</summary>
    public string? FailbackNavigateKey { get; set; } = failbackNavigateKey;
}
