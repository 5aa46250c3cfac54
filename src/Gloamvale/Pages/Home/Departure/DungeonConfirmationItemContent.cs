namespace Pelvane.Gloamvale.Pages.Home;

public sealed class DungeonConfirmationItemContent : CommonButton<DungeonConfirmationItemContentModel>
{
    public DungeonConfirmationItemContent(RowFrame frame)
    {
        var thumbnail = frame.AddThumbnail();
        Show(() => new ItemThumbnailContentModel(Model.Item, Model.IsEquiped), model => thumbnail.DataContext = model);
        Show(() => Model.Item.GetDisplayNameWithColor(), frame.Label);
        Show(() => Model.Item.GetStrengthText(), frame.SetNote);
    }
}
