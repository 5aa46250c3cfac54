using PvCommon.UI.Controls;

namespace Pelvane.Gloamvale.Pages.Home;

/// <content>What waits for the player on arrival. A gift is opened only after its window, so none goes unseen when the program ends.</content>
public sealed partial class HomePage
{
    private const int ArrivalHelp = 2000;
    private const int DefeatHelp = 2010;
    private const int ClearHelp = 2011;
    private const int FirstTamedHelp = 2101;

    private HelpManager Helps => this.RequireDataBagValue<HelpManager>();

    private async Task GreetAsync(HomePageModel model, CancellationToken ct)
    {
        await Helps.PlayHelpAsync(ArrivalHelp);
        await HandOutGiftsAsync(model, ct);
        await HandOutPrizesAsync(model, ct);
        await View.ShowGalleryRewardAsync(model, ct);
        if (model.ExistsTamedEnemy)
        {
            View.SetIsNewRegisteredEnemy(Helps.ExistsHelp(FirstTamedHelp));
            await Helps.PlayHelpAsync(FirstTamedHelp);
        }

        await CommentOnRunAsync(model);
    }

    private async Task HandOutGiftsAsync(HomePageModel model, CancellationToken ct)
    {
        foreach (var gift in model.OneTimeGifts.ToArray())
        {
            await this.GetDialogGroup().ShowAsync(this.Dialogs.CreateOneTimeGiftItem(gift), ct);
            model.HomeModel.OpenOneTimeGift(gift.Id);
        }

        await View.AwaitTimeAsync(model, ct);
        if (model.TryGetDailyGift(out var dailyGift, out var now))
        {
            await this.GetDialogGroup().ShowAsync(this.Dialogs.CreateOneTimeGiftItem(dailyGift!), ct);
            model.HomeModel.OpenDailyGift(now);
        }
    }

    private async Task HandOutPrizesAsync(HomePageModel model, CancellationToken ct)
    {
        if (model.HomeModel.CanAcquireTrophy())
        {
            await this.GetDialogGroup().ShowAsync(this.Dialogs.CreateImage(TermDefinition.ImageDialog.TitleTrophy, imageId: 1, scale: 1), ct);
            model.HomeModel.SetAcquireTrophy();
        }

        // Bought first, or a helm that can't be had would be announced at every visit.
        if (model.IsBraveHeadgearDue && model.GroupModel.PurchaseWithMedal(model.GetBraveHeadgearProductMasters()))
        {
            await this.GetDialogGroup().ShowAsync(this.Dialogs.CreateImage(TermDefinition.HomePage.AcquiredBraveHeadgear, imageId: 0, scale: 4), ct);
        }
    }

    private Task CommentOnRunAsync(HomePageModel model) => model.LatestAdventureResult switch
    {
        { ResultType: DungeonResultType.GameOver } => Helps.PlayHelpAsync(DefeatHelp),
        { ResultType: DungeonResultType.GameClear, DungeonMaster: { } dungeon } when model.HomeModel.IsShowReviewRequest(dungeon) => AskForReviewAsync(model),
        { ResultType: DungeonResultType.GameClear, DungeonMaster.IsNormal: true } => Helps.PlayHelpAsync(ClearHelp),
        _ => Task.CompletedTask,
    };

    private async Task AskForReviewAsync(HomePageModel model)
    {
        string[] labels = [TermDefinition.Common.Close, TermDefinition.HomeView.ToReview];
        if (await this.GetDialogGroup().ShowAsync(TermDefinition.HomeView.ConfirmReviewRequest, CommonDialogMode.OkCancel, buttonLabels: labels))
        {
            this.RequireDataBagValue<ReviewManager>().Request();
            model.HomeModel.SetReviewed();
        }
    }
}
