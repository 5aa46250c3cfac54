using System.Globalization;
using System.Numerics;
using GeneratedCommon.Tasks;
using PvCommon.Timeline;
using PvCommon.Timeline.Quarn;
using Quarn;

namespace PvCommon.Support.Quarn;

/// <summary>Numbers in text fields, and scrolling that can be watched.</summary>
public static class LumetExtensions
{
    /// <summary>Makes a field take nothing but a whole number with so many digits.</summary>
    public static void InitializeIngeterNumber(this InputField input, int digit)
    {
        input.CharacterLimit = digit;
        input.InputContent = InputContent.Integer;
    }

    /// <summary>A field of several lines takes the text when it has its size.</summary>
    public static void InitializeText(this InputField input, string text)
    {
        if (!input.IsMultiline)
        {
            input.Text = text;
            return;
        }

        TaskHelper.DelayFrame(1).Then(_ => input.Text = text, input).FireAndForget();
    }

    /// <summary>The number without a sign in a field, which shows the fallback when it holds none.</summary>
    public static int ParseInt(this InputField input, int fallback)
    {
        if (int.TryParse(input.Text, NumberStyles.AllowThousands, CultureInfo.CurrentCulture, out var value))
        {
            return value;
        }

        input.Text = fallback.ToString(CultureInfo.CurrentCulture);
        return fallback;
    }

    /// <summary>The number in a text, which shows the fallback when it holds none.</summary>
    public static int ParseInt(this Text text, int fallback)
    {
        if (int.TryParse(text.Content, NumberStyles.Integer, CultureInfo.CurrentCulture, out var value))
        {
            return value;
        }

        text.Content = fallback.ToString(CultureInfo.CurrentCulture);
        return fallback;
    }

    public static Task ScrollAsync(this ScrollView scrollView, Vector2 to, int duration, Vector2? offset = null, Rect? range = null) =>
        scrollView.ScrollAsync(to, duration, CancellationToken.None, offset, range);

    /// <summary>Moves the content to a place, slower and slower.</summary>
    /// <param name="scrollView">The scroll view.</param>
    /// <param name="to">Where the content's own anchor goes.</param>
    /// <param name="duration">In milliseconds.</param>
    /// <param name="ct">Ends the movement where it is.</param>
    /// <param name="offset">Added to the place.</param>
    /// <param name="range">The place is kept within it.</param>
    /// <param name="delay">Milliseconds before the movement.</param>
    public static async Task ScrollAsync(
        this ScrollView scrollView, Vector2 to, int duration, CancellationToken ct, Vector2? offset = null, Rect? range = null, int? delay = null)
    {
        scrollView.Velocity = Vector2.Zero;
        if (delay is { } milliseconds)
        {
            await TaskHelper.Delay(milliseconds, ct);
            ct.ThrowIfCancellationRequested();
        }

        if (ct.IsCancellationRequested)
        {
            return;
        }

        to += offset ?? Vector2.Zero;
        to = range is { } limits ? limits.Clip(to) : to;
        var from = scrollView.Content!.AnchoredPosition;
        var animation = new Vector3Animation
        {
            From = new Vector3(from, 0),
            To = new Vector3(to, 0),
            Duration = new Duration(duration),
            EasingFunction = new QuadraticEase(EasingMode.EaseOut),
        };
        await animation.StartAsync(
            () =>
            {
                if (!ct.IsCancellationRequested && scrollView.Content is { } content)
                {
                    content.AnchoredPosition = new Vector2(animation.Value.X, animation.Value.Y);
                }
            },
            ct);
        ct.ThrowIfCancellationRequested();
    }
}
