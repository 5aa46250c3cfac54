namespace Pelvane.Gloamvale.Pages.Home;

public sealed class PuzzleFloorSelectionContent : CommonButton<PuzzleFloorSelectionContentModel>
{
    public PuzzleFloorSelectionContent(RowFrame frame)
    {
        var picture = frame.Picture;
        picture.SetDungeonTypeImage(DungeonType.Puzzle);
        var (tick, padlock) = (frame.AddSign("Images/UI/icon_check"), frame.AddSign("Images/UI/icon_lock"));
        Show(() => string.Format(TermDefinition.PuzzleFloorSelectionContent.FloorNumberFormat, Model.FloorNumber), frame.Label);
        Show(() => Model.IsCompleted, isShown => tick.Object.ActiveSelf = isShown);
        Show(() => Model.IsLocked, isLocked =>
        {
            padlock.Object.ActiveSelf = isLocked;
            picture.Color = Color.White.WithAlpha(isLocked ? 0.25f : 1);
            frame.Label.Color = isLocked ? Palette.Muted : Palette.Text;
            frame.Object.GetComponent<Panel>()!.Color = isLocked ? Palette.Ink : Palette.Raised;
        });
    }
}
