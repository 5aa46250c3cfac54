using Pelvane.Gloamvale.Pages.Home;

namespace Pelvane.Gloamvale;

/// <summary>Makes the models of the windows in which expeditions are chosen and awaited.</summary>
public static class ExpeditionDialogModels
{
    extension(DialogModelFactory factory)
    {
        public ExpeditionDetailDialogModel CreateExpeditionDetail(int expeditionMasterId) =>
            new(factory.Game.Masters, factory.Game.ItemModel, expeditionMasterId);

        public ExpeditionProgressDialogModel CreateExpeditionProgress(CurrentExpedition expedition) => new(expedition, factory.Game.TimeService.Clock);

        public ExpeditionSelectionDialogModel CreateExpeditionSelection() => new(factory.Game.ExpeditionModel, factory.Game.Masters);

        public RewardListDialogModel CreateRewardList(RewardItemContentModel[] contents) => new(contents);
    }
}
