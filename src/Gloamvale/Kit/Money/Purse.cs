namespace Pelvane.Gloamvale.UI;

/// <summary>A line of a window with an amount in a pill at the right, and a muted remark at the left.</summary>
public sealed class Purse
{
    private const float Height = 56;
    private const float CoinSize = 40;

    private readonly QuarnObject _line;
    private readonly Text _amount;

    public Purse(ColumnFrame frame, Currency currency, string remark = "")
    {
        _line = frame.Body.AddChild(nameof(Purse), new RectTransform(), new HorizontalLayoutGroup { Spacing = 16 }).Object;
        _line.AddComponent(new LayoutElement { Height = new LayoutSize(Height) });
        Remark = _line.AddWide("Remark", new Text { Content = remark, FontSize = 26, Color = Palette.Muted, MostLines = 1, Alignment = Alignment.MiddleLeft });
        var pill = _line.AddChild("Pill", new RectTransform(), new Panel { Color = Palette.Ink, Radius = Height / 2 }).Object;
        pill.AddComponent(new HorizontalLayoutGroup { Padding = new Edges(16, 24, 0, 0), Spacing = 10, ChildAlignment = Alignment.MiddleLeft, FillsAcross = false });
        pill.AddSquare("Coin", CoinSize, new Image { Sprite = currency.LoadIcon(), PreservesAspect = true });
        _amount = pill.AddChild("Amount", new RectTransform(), new Text { IsBold = true, Wraps = false });
    }

    public Text Remark { get; }

    /// <summary>Without an amount the whole line is hidden.</summary>
    public void Show(string? amount)
    {
        _line.ActiveSelf = amount is not null;
        _amount.Content = amount ?? "";
    }
}
