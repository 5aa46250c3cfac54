using System.Numerics;
using PvCommon.Common;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>Shows the time played and the progress of gallery and ranch, each with a way to its rewards.</summary>
public sealed class PlayRecordDialog : DialogBase<PlayRecordDialogModel>, IDialogUser
{
    public PlayRecordDialog(DialogFrame frame)
    {
        frame.Title = TermDefinition.MemoriesDialog.BattleRecord;
        Show(
            () => TimeSpan.FromSeconds(Model.TotalDungeonPlayTimeSeconds).FormatDigital(),
            frame.AddValues().Add(TermDefinition.PlayRecordDialog.TotalPlayTimeLabel));
        FirstSelected = AddProgress(frame, TermDefinition.PlayRecordDialog.GalleryProgressLabel, () => Model.GalleryCount, isRanch: false).UIButton;
        AddProgress(frame, TermDefinition.PlayRecordDialog.RanchProgressLabel, () => Model.RanchCount, isRanch: true);
        frame.AddCloseButton(Close);
    }

    private CommonButton AddProgress(DialogFrame frame, string label, Func<Fraction<int>> count, bool isRanch)
    {
        var table = frame.AddValues();
        Show(() => count().Format(), table.Add(label));
        var line = table.Object.AddChild("Progress", new RectTransform(), new HorizontalLayoutGroup
        {
            Padding = new Edges(0, 0, 4, 10),
            Spacing = 24,
            ChildAlignment = Alignment.MiddleLeft,
            FillsAcross = false,
        }).Object;
        var track = line.AddChild("Track", new RectTransform(), new Panel { Color = Palette.Panel, Radius = 12 }).Object;
        track.AddComponent(new LayoutElement { Width = new LayoutSize(0, 0, 1.3f), Height = new LayoutSize(24) });
        var fill = track.AddChild("Fill", RectTransform.Fill(), new Panel { Color = isRanch ? Palette.Green : Palette.Gold, LineWidth = 0, Radius = 12 });
        Show(count, fraction =>
        {
            var share = fraction.Bottom > 0 ? (float)Math.Min(1, fraction.ToProgress()) : 0;
            fill.RectTransform.AnchorMax = new Vector2(share, 1);
            fill.Object.ActiveSelf = share > 0;
        });

        var button = ButtonFrame.Add(line, TermDefinition.PlayRecordDialog.RewardDetail, new CommonButton());
        button.Bind(isRanch ? GamePad.ButtonType.X : GamePad.ButtonType.A, () => FireAndForget(
            this.GetDialogGroup().ShowAsync(this.Dialogs.CreateGalleryRewardSelection(isRanch))));
        return button;
    }
}
