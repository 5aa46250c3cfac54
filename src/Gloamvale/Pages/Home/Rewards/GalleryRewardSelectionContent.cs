namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>A step of a ladder. Pressing it shows what the step gives.</summary>
public sealed class GalleryRewardSelectionContent : CommonButton<GalleryRewardSelectionContentModel>, IDialogUser
{
    public GalleryRewardSelectionContent(RowFrame frame)
    {
        frame.Picture.Sprite = AssetBundleAssetLoader.Load<Sprite>("Images/UI/icon_gift");
        Show(() => string.Format(null, TermDefinition.PlayRecordGalleryRewardContent.AchievementCountFormat, Model.RequiredCount), frame.Label);
        Show(() => Model.GiftMaster.Name, frame.Note);
        var check = frame.AddSign("Images/UI/icon_check");
        Show(() => Model.IsAchieved, isAchieved => check.Object.ActiveSelf = isAchieved);
        (frame.Value.Content, frame.Value.FontSize, frame.Value.Color) = (TermDefinition.GalleryRewardSelectionDialog.Detail, 22, Palette.Muted);
        Bind(null, () => FireAndForget(
            this.GetDialogGroup().ShowAsync(this.Dialogs.CreateGalleryRewardDetail(Model.GiftMaster))));
    }
}
