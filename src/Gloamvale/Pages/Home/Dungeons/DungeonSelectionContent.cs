using Pelvane.Gloamvale.UI;
using PvCommon.UI.Frames;

namespace Pelvane.Gloamvale.Pages.Home;

public sealed class DungeonSelectionContent : CommonButton<DungeonSelectionContentModel>
{
    public DungeonSelectionContent(RowFrame frame)
    {
        Show(() => Model.DungeonType, frame.Picture.SetDungeonTypeImage);
        Show(() => Model.DungeonName, frame.Label);
        Show(() => string.Format(TermDefinition.CharacterSelectionDialog.DungeonFloorCountFormat, Model.Master.FloorCount), frame.Note);
        var isNew = frame.AddNewMark();
        Show(() => Model.IsNew, isShown => isNew.ActiveSelf = isShown);
        Show(() => Model.AchievementReport, new ClearedIcons(frame.Object, size: 36).Show);
    }
}
