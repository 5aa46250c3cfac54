using Terms = Pelvane.Gloamvale.TermDefinition.DungeonMenuDialog;

namespace Pelvane.Gloamvale.Pages.Dungeon;

/// <summary>The menu of a run. Nobody gives up the tutorial.</summary>
public sealed class DungeonMenuDialogModel(bool isTutorial)
{
    public DungeonMenuContentModel[] ContentModels { get; } =
    [
        new(DungeonMenuType.ShowFoot, Terms.ShowFoot, "icon_search"),
        new(DungeonMenuType.ShowStatus, Terms.ShowStatus, "icon_character"),
        new(DungeonMenuType.ShowMessageHistory, Terms.ShowMessageHistory, "icon_records"),
        new(DungeonMenuType.ShowDungeonInterruption, Terms.Interupt, "icon_time"),
        .. isTutorial ? [] : (DungeonMenuContentModel[])[new(DungeonMenuType.ShowDungeonGiveUp, Terms.GiveUp, "icon_home")],
        new(DungeonMenuType.ShowSettings, Terms.Setting, "icon_settings"),
        new(DungeonMenuType.ShowEnemyGallery, TermDefinition.GallerySelectionDialog.EnemyGallery, "icon_gallery"),
        new(DungeonMenuType.ShowItemGallery, TermDefinition.GallerySelectionDialog.ItemGallery, "icon_item"),
        new(DungeonMenuType.ShowEquipmentGallery, TermDefinition.GallerySelectionDialog.EquipmentGallery, "icon_attack"),
    ];
}
