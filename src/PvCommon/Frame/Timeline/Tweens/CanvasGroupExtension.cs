using PvCommon.Timeline;
using Quarn;

namespace PvCommon;

public static class CanvasGroupExtension
{
    /// <inheritdoc cref="FadeAsync(CanvasGroup, float, float, CancellationToken, EasingFunction)"/>
    public static Task FadeAsync(
        this CanvasGroup? canvasGroup, float alpha, float duration, EasingFunction? easingFunction = null) =>
        canvasGroup.FadeAsync(alpha, duration, CancellationToken.None, easingFunction);

    /// <summary>
    /// Fades to the given alpha in so many seconds; cancelling sets it at once. A group that is gone gives a cancelled task,
    /// one that goes meanwhile ends the fade normally.
    /// </summary>
    public static async Task FadeAsync(
        this CanvasGroup? canvasGroup, float alpha, float duration, CancellationToken ct, EasingFunction? easingFunction = null)
    {
        if (!canvasGroup.Exists())
        {
            throw new TaskCanceledException();
        }

        if (duration == 0)
        {
            canvasGroup.Alpha = alpha;
            return;
        }

        var animation = new FloatAnimation
        {
            From = canvasGroup.Alpha,
            To = alpha,
            Duration = Duration.FromSeconds(duration),
            EasingFunction = easingFunction,
            IsActive = () => canvasGroup.Exists(),
        };
        using var subscription = animation.ProgressChanged.Subscribe(_ => canvasGroup.Alpha = animation.Value);
        await animation.StartAsync(ct);
    }

    public static void SetVisible(this CanvasGroup canvasGroup, bool isVisible)
    {
        canvasGroup.Alpha = isVisible ? 1 : 0;
        canvasGroup.BlocksPointer = isVisible;
    }
}
