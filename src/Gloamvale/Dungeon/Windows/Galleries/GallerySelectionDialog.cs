using System.Numerics;
using PvCommon.UI.Controls;

namespace Pelvane.Gloamvale;

/// <summary>Shows a part of the collection. What the player has met can be looked at more closely.</summary>
public sealed class GallerySelectionDialog : DialogBase<GallerySelectionDialogModel>
{
    public GallerySelectionDialog(DialogFrame frame)
    {
        Show(() => GetTitle(Model.GalleryType), title => frame.Title = title);
        var counts = frame.AddValues(columns: 2);
        Show(() => Model.Count.Format(), counts.Add(TermDefinition.PlayRecordDialog.GalleryProgressLabel));
        var crystals = counts.Add(TermDefinition.Common.Crystal);
        Show(() => Model.CrystalCount, count =>
        {
            crystals.Object.Parent!.ActiveSelf = count is not null;
            crystals.Content = count?.Format() ?? "";
        });

        var list = frame.AddGrid(new Vector2(GalleryCell.Size), EnemyGallerySelectionContent.Template, ItemGallerySelectionContent.Template);
        Show(() => Model, model =>
        {
            // Things have their names below them.
            var height = GalleryCell.Size + (model.GalleryType == GalleryMasterType.Enemy ? 0 : ItemGallerySelectionContent.NameHeight);
            list.Content.GetComponent<GridLayoutGroup>()!.CellSize = new Vector2(GalleryCell.Size, height);
            list.View.DataContext = model.ContentModels;
        });
        list.View.ItemClicked.Subscribe<GallerySelectionContentModelBase>(cell => FireAndForget(ShowGalleryDetailDialogAsync(cell)));
        frame.AddCloseButton(Close, look: ButtonLook.Golden);
    }

    private static string GetTitle(GalleryMasterType type) => type switch
    {
        GalleryMasterType.Enemy => TermDefinition.GallerySelectionDialog.EnemyGallery,
        GalleryMasterType.Item => TermDefinition.GallerySelectionDialog.ItemGallery,
        _ => TermDefinition.GallerySelectionDialog.EquipmentGallery,
    };

    private Task ShowGalleryDetailDialogAsync(GallerySelectionContentModelBase cell)
    {
        var index = cell.Index;
        return (cell, cell.IsUnlocked) switch
        {
            (EnemyGallerySelectionContentModel, true) => Group.ShowAsync(new EnemyGalleryDetailDialogModel(index, [.. Model.ContentModels.Cast<EnemyGallerySelectionContentModel>()])),
            (EnemyGallerySelectionContentModel, false) => Group.ShowAsync(TermDefinition.GallerySelectionDialog.UnacquiredEnemy),
            (_, true) => Group.ShowAsync(new ItemGalleryDetailDialogModel(index, [.. Model.ContentModels.Cast<ItemGallerySelectionContentModel>()])),
            _ => Group.ShowAsync(TermDefinition.GallerySelectionDialog.UnacquiredItem),
        };
    }
}
