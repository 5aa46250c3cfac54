/*
 * Binds a row to an item's model, with the tick going both ways: the model sets the toggle, and
 * the toggle writes back to the model. The selection therefore outlives the view that shows it.
 */
namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>An item with a box to tick and its price. A click on the rest of the row opens the item.</summary>
public sealed class HomeItemSelectionContent : CommonButton<HomeItemSelectionContentModel>
{
    private const float TickAreaWidth = 52;

    public HomeItemSelectionContent(RowFrame frame)
    {
        var thumbnail = frame.AddThumbnail();
        Show(() => new ItemThumbnailContentModel(Model.Item, Model.IsEquipped), model => thumbnail.DataContext = model);
        Show(() => Model.Item.GetDisplayNameWithColor(), frame.Label);
        Show(() => Model.Item.GetStrengthText(), frame.SetNote);
        (frame.Value.FontSize, frame.Value.IsBold) = (24, false);
        Show(() => TermExtensions.FormatGold(Model.SellingPrice), frame.Value);

        var area = frame.Object.AddLine("Tick", alignment: Alignment.MiddleRight);
        area.AddComponent(new LayoutElement { Width = new LayoutSize(TickAreaWidth), Height = new LayoutSize(RowFrame.Height - 16) });
        // Puts the tick area first among the row's children, though it was added last.
        area.Transform.SiblingIndex = 0;
        Toggle = TickBox.AddTo(area);
        // Keys and gamepads skip the box and stay on the rows.
        Toggle.UIToggle.IsNavigable = false;
        Show(() => Model.Selected, isOn => Toggle.IsOn = isOn);
        Toggle.IsOnChanged.Subscribe(isOn => Model.Selected = isOn);
    }

    public CommonToggle Toggle { get; }
}
