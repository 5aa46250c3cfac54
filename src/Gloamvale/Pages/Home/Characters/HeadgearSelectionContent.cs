namespace Pelvane.Gloamvale.Pages.Home;

public sealed class HeadgearSelectionContent : CommonButton<HeadgearSelectionContentModel>
{
    public HeadgearSelectionContent(RowFrame frame)
    {
        var thumbnail = frame.AddThumbnail();
        Show(() => new ItemThumbnailContentModel(Model.Item.Type, Model.Item.ImageId, IsCursed: false, Model.IsEquipped), model => thumbnail.DataContext = model);
        Show(() => Model.ItemName, frame.Label);
        Show(() => AbilityTextFormatter.GetEffectText(Model.Item).Split('\n')[0] is [_, ..] effect ? effect : null, frame.SetNote);
    }
}
