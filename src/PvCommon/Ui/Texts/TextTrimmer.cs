using Quarn;

namespace PvCommon.Support.Quarn;

/// <summary>Shortens the text beside it, with two dots at its end, while it is both too wide and too high.</summary>
public sealed class TextTrimmer : QuarnBehaviour
{
    private const string Ellipsis = "..";

    private string? _cachedText;

    /// <summary>The room to fill; where it is 0, that of the element.</summary>
    public System.Numerics.Vector2 RectSize { get; init; }

    /// <summary>Without another one, the text on this object.</summary>
    public Text? UIText
    {
        get => field ??= Object.GetComponent<Text>();
        set;
    }

    public bool IsOverflow
    {
        get
        {
            var width = RectSize.X != 0 ? RectSize.X : RectTransform.Width;
            var height = RectSize.Y != 0 ? RectSize.Y : RectTransform.Height;
            return UIText!.PreferredWidth > MathF.Max(0, width) && UIText.PreferredHeight > MathF.Max(0, height);
        }
    }

    /// <summary>Keeps fewer than <paramref name="count"/> characters, as many as fit, and puts dots behind them.</summary>
    public void AppendEllipsis(int count)
    {
        var text = UIText!.Content;
        var length = Math.Clamp(count - 1, 0, text.Length);
        do
        {
            UIText.Content = text[..length] + Ellipsis;
        }
        while (IsOverflow && length-- > 0);
    }

    protected override void LateUpdate()
    {
        if (UIText is null || _cachedText == UIText.Content)
        {
            return;
        }

        if (IsOverflow)
        {
            // At a space the rest of a line would stay empty.
            AppendEllipsis(UIText.CountVisibleCharacters(UIText.Content.Replace(' ', '.')));
        }

        _cachedText = UIText.Content;
    }
}
