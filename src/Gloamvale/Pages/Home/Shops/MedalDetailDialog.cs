using Pelvane.Gloamvale.ResourceModel;
using PvCommon;
using PvCommon.UI.Controls;
using Terms = Pelvane.Gloamvale.TermDefinition.MedalDetailDialog;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>Hands out the medals of this part of the day.</summary>
public sealed class MedalDetailDialog : ResultDialogBase<MedalDetailDialogModel, ShopNavigationType>, IAudioConsumer
{
    private const float RestSeconds = 0.3f;

    private readonly ListFrame _slots;
    private readonly CommonButton _shopButton;
    private int? _previousMedal;

    public MedalDetailDialog(DialogFrame frame)
    {
        frame.Title = Terms.Title;
        frame.AddText(Terms.Description, Alignment.UpperCenter);
        _slots = frame.AddGrid(MedalDetailButtonContent.Size, MedalDetailButtonContent.Template);
        _slots.IsTight = true;
        _slots.IsOptional = true;
        Show(() => Model.AdViewers, slots =>
        {
            _slots.FirstModel = slots.FirstOrDefault(static slot => !slot.IsWatched);
            _slots.View.DataContext = slots;
        });
        _slots.View.ItemClicked.Subscribe<MedalDetailButtonContentModel>(slot => FireAndForget(PlayMovieRewardAsync(slot.Index)));
        Show(() => FormatRemainingTime(Model.RemainingTime), frame.AddText(alignment: Alignment.UpperCenter));
        var purse = new Purse(frame, Currency.Medal, TermDefinition.ShopPurchaseDialog.PossessionMedal);
        Show(() => Model.Medal, medals => purse.Show((_previousMedal is { } previous ? $"{previous.ToSeparateString()} → " : "") + medals.ToSeparateString()));
        var buttons = frame.AddButtonRow();
        buttons.AddClose(Close);
        _shopButton = buttons.Add(Terms.GotoShop, GamePad.ButtonType.Y, () => Close(ShopNavigationType.MedalShop), ButtonLook.Golden);
    }

    private static string FormatRemainingTime(TimeSpan? time) => time is { } remaining
        ? string.Format(Terms.RemainingTimeFormat, remaining.Format().ToRichText(ColorConstants.SystemMessageColor))
        : TermDefinition.AdManager.NetworkNotReachable;

    private async Task PlayMovieRewardAsync(int index)
    {
        if (!Model.IsAdViewable)
        {
            await Group.ShowAsync(Terms.MedalMax);
        }
        else if (await this.RequireDataBagValue<AdManager>().ShowMovieRewardAsync(AdManager.AdType.Medal, Terms.SoldOut, NavigationToken))
        {
            _previousMedal = Model.Medal;
            Model.WatchedAd(index);
            _previousMedal = null;
            this.Play(SoundEffects.EffectMoneyCheckOut);
            SelectNext();

            // Whoever takes one medal after the other often taps once more, but doesn't ask for the shop.
            if (Model.AdViewers.All(static slot => slot.IsWatched))
            {
                _shopButton.SetInteractable(false);
                await TaskHelper.Delay(RestSeconds, this, NavigationToken);
                _shopButton.SetInteractable(true);
            }
        }
    }

    /// <summary>A medal that was taken can't stay selected.</summary>
    private void SelectNext() =>
        (_slots.Content.GetComponentsInChildren<Button>().FirstOrDefault(static slot => slot.Interactable) ?? _shopButton.UIButton).Select();
}
