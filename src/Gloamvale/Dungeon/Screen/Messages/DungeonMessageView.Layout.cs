using PvCommon.UI.Controls;

namespace InGame;

public sealed partial class DungeonMessageView
{
    private const float Height = 100;
    private const int FontSize = 30;
    private const int EnglishFontSize = 26;

    private readonly CanvasGroup _canvasGroup = new() { Alpha = 0, BlocksPointer = false };
    private readonly Text _text = new();
    private RectTransform _window = null!;

    /// <param name="parent">The page.</param>
    /// <param name="bottom">How far above the page's lower edge it stands.</param>
    public static DungeonMessageView Create(QuarnObject parent, float bottom)
    {
        var place = RectTransform.Row(0, Height, 8);
        place.AnchorMin = place.AnchorMin with { Y = 0 };
        place.AnchorMax = place.AnchorMax with { Y = 0 };
        place.Pivot = place.Pivot with { Y = 0 };
        place.AnchoredPosition = new(0, bottom);
        return parent.AddChild("Messages", place, new DungeonMessageView());
    }

    /// <summary>English lines are longer.</summary>
    protected override void StartInternal()
    {
        base.StartInternal();
        _text.FontSize = this.GetDataBagValue<LocalizationManager>()?.LanguageCode == LanguageCode.En ? EnglishFontSize : FontSize;
    }

    protected override void AwakeInternal()
    {
        base.AwakeInternal();
        Object.AddComponent(_canvasGroup);

        // Darker than other panels: the red of damage needs it.
        Object.AddComponent(new Panel { Color = Color.FromRgb(0x0A0B14).WithAlpha(0.94f) });
        _window = Object.AddChild("Window", RectTransform.Fill(new Edges(22, 22, 10, 10)), new Mask()).RectTransform;
        _window.Object.AddChild("Lines", RectTransform.Row(0, Height), _text);
    }
}
