using PvCommon;
using Terms = Pelvane.Gloamvale.TermDefinition.EnemyGalleryDetailDialog;

namespace Pelvane.Gloamvale;

/// <summary>Shows a monster that the player has met. It is alive, and doesn't like to be nudged.</summary>
public sealed class EnemyGalleryDetailDialog : GalleryDetailDialogBase<EnemyGalleryDetailDialogModel, EnemyGallerySelectionContentModel>
{
    private const float StageSize = 340;

    public EnemyGalleryDetailDialog(DialogFrame frame)
        : base(frame, StageSize)
    {
        var monster = Stage.AddChild("Monster", RectTransform.At(Alignment.MiddleCenter, StageSize, StageSize), new RawImage()).Object.AddComponent(new MonsterStage());
        Show(() => Model.Content.EnemyMaster, enemy =>
        {
            frame.Title = enemy.Name;
            monster.CreateSSCharacter(enemy);
        });

        var values = frame.AddValues();
        Show(() => Model.Content.EnemyMaster.Type.Format(), values.Add(Terms.Type));
        Show(() => string.Format(Terms.KilledCountsFormat, Model.EnemyAchievement.KilledCount.ToSeparateString()), values.Add(Terms.KilledCounts));
        Show(
            () => Model.Content.IsDropCrystal
                ? string.Format(Terms.CrystalCountsFormat, Model.EnemyAchievement.CrystalDroppedCount.ToSeparateString())
                : Terms.NotDropped,
            values.Add(Terms.CrystalCounts));

        Show(() => Model.Content.EnemyMaster.Description, frame.AddText());
        var crystal = frame.AddBox();
        Show(() => GetCrystalText(Model.Content), text =>
        {
            crystal.Content = text;
            crystal.Object.Parent!.ActiveSelf = text.Length > 0;
        });
        frame.AddCloseButton(Close, look: ButtonLook.Golden);
        FirstSelected = monster.UIButton;
    }

    private static string GetCrystalText(EnemyGallerySelectionContentModel content) => !content.IsDropCrystal
        ? ""
        : Terms.CrystalDescription + (content.IsAcquiredCrystal ? content.EnemyMaster.DropCrystal!.ItemMaster!.Description : "???");
}
