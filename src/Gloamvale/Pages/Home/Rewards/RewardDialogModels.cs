using Pelvane.Gloamvale.Pages.Home;

namespace Pelvane.Gloamvale;

/// <summary>Makes the models of the village's windows on gifts, progress and the boost.</summary>
public static class RewardDialogModels
{
    extension(DialogModelFactory factory)
    {
        public ExpBoostDialogModel CreateExpBoost() => new();

        public GalleryRewardDetailDialogModel CreateGalleryRewardDetail(GiftMaster gift) => new(gift);

        public GalleryRewardSelectionDialogModel CreateGalleryRewardSelection(bool isRanchReward) =>
            new(factory.Game.Masters, factory.Game.GalleryModel, isRanchReward);

        public GotBreadDialogModel CreateGotBread(ItemMaster itemMaster) => new(itemMaster);

        public PlayRecordDialogModel CreatePlayRecord() => new(factory.Game.DungeonModel, factory.Game.GalleryModel);
    }
}
