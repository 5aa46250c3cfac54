namespace Pelvane.Gloamvale.UI;

/// <summary>A price with its coin, at the right end of a row.</summary>
public sealed class PriceTag(RowFrame row)
{
    private static readonly Color TooDear = Color.FromRgb(0xFF7C74);

    private readonly Image _coin = row.AddPicture();
    private readonly Text _amount = row.Value;

    public void Show(Currency currency, string amount, bool isAffordable = true)
    {
        _coin.Sprite = currency.LoadIcon();
        _amount.Content = amount;
        _amount.Color = isAffordable ? Palette.Text : TooDear;
    }
}
