using System.Numerics;

namespace Pelvane.Gloamvale.Pages.Home;

public sealed class DungeonSelectionContent : CommonButton<DungeonSelectionContentModel>
{
    public DungeonSelectionContent(RowFrame frame)
    {
        Show(() => Model.DungeonType, frame.Picture.SetDungeonTypeImage);
        Show(() => Model.DungeonName, frame.Label);
        Show(() => string.Format(TermDefinition.CharacterSelectionDialog.DungeonFloorCountFormat, Model.Master.FloorCount), frame.Note);

        // On the picture's corner, since a long name and four trophies fill the row.
        var isNew = frame.AddNewMark();
        isNew.AddComponent(new LayoutElement { IgnoreLayout = true });
        (isNew.RectTransform.AnchorMin, isNew.RectTransform.AnchorMax, isNew.RectTransform.Pivot) = (Vector2.UnitY, Vector2.UnitY, Vector2.UnitY);
        (isNew.RectTransform.SizeDelta, isNew.RectTransform.AnchoredPosition) = (new Vector2(76, 32), new Vector2(4, 0));
        isNew.GetComponent<HorizontalLayoutGroup>()!.ChildAlignment = Alignment.MiddleCenter;
        Show(() => Model.IsNew, isShown => isNew.ActiveSelf = isShown);
        Show(() => Model.AchievementReport, new ClearedIcons(frame.Object, size: 32).Show);
    }
}
