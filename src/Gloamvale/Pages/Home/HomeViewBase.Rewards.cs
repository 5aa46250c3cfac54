/*
 * Gives out gallery rewards, lets the fairy speak and hand over bread, and plays the trophy scene.
 * A tap on the fairy first runs her words through ListenToFairyAsync, then adds bread if the model
 * allows it, and ends with the gallery rewards that the bread may have brought. The trophy scene
 * changes the music twice without waiting for it, and _musicChanges keeps these overlapping
 * changes in order.
 */
using GeneratedCommon.Tasks;
using Pelvane.Gloamvale.ResourceModel;
using PvCommon.Audio;
using PvCommon.UI.Controls;

namespace Pelvane.Gloamvale.Pages.Home;

/// <content>The gallery's rewards, the fairy and the trophy.</content>
public partial class HomeViewBase
{
    private const int FairyHelp = 2007;
    private const int TrophyDramaId = 1;
    private const float FairyRestSeconds = 0.35f;

    /// <summary>
    /// The number of the latest music change; an older one that finds a higher number gives up.
    /// </summary>
    private int _musicChanges;
    /// <summary>
    /// On the scale of Time.RealTime. If her words end at 10.0, a tap at 10.2 is ignored and one at
    /// 10.4 is heard.
    /// </summary>
    private double _fairyRestsUntil;

    public async Task ShowGalleryRewardAsync(HomePageModel model, CancellationToken ct)
    {
        // Copied first, because opening a reward inside the loop may change what the model lists.
        foreach (var reward in model.GalleryModel.GetGalleryRewards().ToArray())
        {
            await ShowAsync(this.Dialogs.CreateOneTimeGiftItem(reward.GiftMaster!), ct);
            // Comes after the window, so a reward whose window failed isn't opened.
            model.GalleryModel.OpenGalleryReward(reward.GiftMasterId);
        }
    }

    protected async Task ShowAcquiredBreadDialogAsync(HomePageModel model, CancellationToken ct)
    {
        // Whoever taps through her words often taps once more, but doesn't ask for the next ones.
        if (Time.RealTime < _fairyRestsUntil)
        {
            return;
        }

        await ListenToFairyAsync(model);
        _fairyRestsUntil = Time.RealTime + FairyRestSeconds;
        if (!model.CanAcquisitionBread)
        {
            return;
        }

        // A full bag is refused before AddBread is tried, and only after the fairy has spoken.
        if (model.IsBaggageFull)
        {
            await this.GetDialogGroup().RefuseAsync(TermDefinition.ShopDialog.BaggageIsFull);
        }
        else if (model.AddBread())
        {
            await ShowAsync(this.Dialogs.CreateGotBread(model.BreadItem), ct);
            await ShowGalleryRewardAsync(model, ct);
        }
    }

    protected static bool HasCreditsToSee(HomePageModel model) => model.ReadDramaModel.IsUnread(DramaCategory.Trophy, TrophyDramaId, 0);

    /// <summary>Plays the last scene of the story, the first time with the credits before it.</summary>
    protected async Task ShowTrophyAsync(HomePageModel model, CancellationToken ct)
    {
        ChangeMusicAsync(Musics.BgmTitle, TimeSpan.FromSeconds(0.5)).FireAndForget();
        if (HasCreditsToSee(model))
        {
            await ShowAsync(this.Dialogs.CreateCreditTitle(isAutomaticOnly: true), ct);
            // The trophy drama's own read mark records that the credits were seen. It is set
            // between credits and scene, so the credits aren't repeated even if the scene breaks
            // off.
            model.ReadDramaModel.SetDramaAsRead(DramaCategory.Trophy, TrophyDramaId, 0);
        }

        await this.PlayDrama(DramaCategory.Trophy, TrophyDramaId, model.LatestSelectedCharacterMaster.Id, CancellationToken.None);
        ChangeMusicAsync(Musics.BgmHome, null).FireAndForget();
    }

    /// <summary>
    /// Bread that can be had is announced by the help as long as that exists, otherwise by a gift
    /// drama; without bread she gives a hint. When no drama id is left she says nothing, and the
    /// caller goes on at once.
    /// </summary>
    private Task ListenToFairyAsync(HomePageModel model)
    {
        var helps = this.RequireDataBagValue<HelpManager>();
        if (model.CanAcquisitionBread && helps.ExistsHelp(FairyHelp))
        {
            return helps.PlayHelpAsync(FairyHelp);
        }

        var (category, dramaId) = model.CanAcquisitionBread
            ? (DramaCategory.GiftFromFairy, model.HomeModel.NextGiftFromFairyDramaId())
            : (DramaCategory.Hint, model.HomeModel.NextHintDramaId());
        return dramaId is { } id ? this.PlayDrama(category, id, CancellationToken.None) : Task.CompletedTask;
    }

    private async Task ChangeMusicAsync(IPlayList music, TimeSpan? fadeDuration)
    {
        // If the title music takes number 1 and the home music number 2 before the first fade
        // ends, the first finds 1 against 2 and starts nothing.
        var change = ++_musicChanges;
        await this.FadeOut(AudioCategories.Bgm, fadeDuration);

        // During the fade the player may have left the village, or asked for the scene again.
        if (this.Exists() && !IsLeaving && change == _musicChanges)
        {
            this.Stop(AudioCategories.Bgm);
            this.Play(music);
        }
    }
}
