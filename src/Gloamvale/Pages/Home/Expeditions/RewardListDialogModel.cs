namespace Pelvane.Gloamvale.Pages.Home;

public sealed record RewardListDialogModel(RewardItemContentModel[] ContentModels);
