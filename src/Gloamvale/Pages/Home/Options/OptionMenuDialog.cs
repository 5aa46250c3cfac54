using GeneratedCommon.Common;
using GeneratedCommon.Data;
using GeneratedCommon.Tasks;
using Pelvane.Gloamvale.ResourceModel;
using PvCommon.Audio;
using PvCommon.UI.Controls;
using TaskNavigation.Behaviours;
using TaskNavigation.Navigatables;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>Settings, help and credits. The tables say which rows there are.</summary>
public sealed class OptionMenuDialog : SettingDialogBase<OptionMenuDialogModel, OptionMenuDialogResult>, IDialogUser, IAudioConsumer
{
    private const int HelpId = 2006;

    private static readonly TimeSpan FadeBeforeCredits = TimeSpan.FromSeconds(0.5);

    private readonly RangeObservableCollection<OptionMenuContentModel> _rows = [];

    public OptionMenuDialog(DialogFrame frame)
    {
        frame.Title = TermDefinition.OptionMenuDialog.Title;
        var list = frame.AddList(static row => new OptionMenuContent(row)).View;
        Show(() => Model, model =>
        {
            CreateContentModels(model);
            list.DataContext = _rows;
        });
        list.ItemClicked.Subscribe<OptionMenuContentModel>(static row => row.SelectedAction(row));
        frame.AddCloseButton(Close, look: ButtonLook.Golden);
        this.PlayHelpOnceOpen(HelpId);
    }

    private string SwapLabel => Model.SwapButtons
        ? $"Ⓐ{TermDefinition.Common.Back}, Ⓑ{TermDefinition.Common.Decide}"
        : $"Ⓐ{TermDefinition.Common.Decide}, Ⓑ{TermDefinition.Common.Back}";

    protected override void SaveClientConfig() => Model.SaveClientConfig();

    private static OptionMenuContentModel CreateSwitch(Func<string> getLabel, Action toggle, string iconName, string? note = null) => new(
        getLabel(),
        row =>
        {
            toggle();
            row.Label = getLabel();
        },
        iconName)
    { Note = note };

    private static OptionMenuContentModel? Skip(OptionMenu item)
    {
        Log.Warning($"想定外のオプションタイプです {item.GetType().Name}");
        return null;
    }

    private static void Open(string url)
    {
        if (!Uri.TryCreate(url, UriKind.Absolute, out var address) || !Platform.TryOpen(address))
        {
            Log.Warning($"The options lead to '{url}', which can't be opened.");
        }
    }

    private void CreateContentModels(OptionMenuDialogModel model)
    {
        foreach (var item in model.GetOptionMenuItems())
        {
            if (CreateContentModel(model, item) is not { } row)
            {
                continue;
            }

            _rows.Add(row);
            if (item is OptionMenuGamepad)
            {
                AddSwapRow(model, below: row);
            }
        }
    }

    private OptionMenuContentModel? CreateContentModel(OptionMenuDialogModel model, OptionMenu item) => item switch
    {
        OptionMenuSoundSetting => new(item.Title, _ => Group.ShowAsync(this.Dialogs.CreateSoundSetting()).FireAndForget(), "icon_sound"),
        OptionMenuSocialSignin => new(model.IsSignin.Format(item.Title), row => FireAndForget(OnSocialButtonClick(row, item.Title)), "icon_medal"),
        OptionMenuPushNotification => CreateSwitch(() => model.UsePushNotifications.Format(item.Title), model.ToggleUsePushNotifications, "icon_notice"),
        OptionMenuGamepad => CreateSwitch(() => model.IsUseGamePad.Format(item.Title), ToggleGamePad, "icon_settings", TermDefinition.DungeonSettingDialog.Note_GamePad),
        OptionMenuHowToPlay guide =>
            new(item.Title, _ => LeaveFor(this.Dialogs.CreateGameGuide(TermDefinition.OptionMenuDialog.HowToPlay, guide.Items)), "icon_help"),
        OptionMenuSupport support => new(item.Title, _ => LeaveFor(this.Dialogs.CreateSupportMenu(support)), "icon_fairy"),
        OptionMenuOpening => new(item.Title, _ => Close(OptionMenuDialogResult.Opening), "icon_home"),
        OptionMenuCredit => new(item.Title, _ => FireAndForget(PlayCreditAsync()), "icon_character"),
        OptionMenuLicense => new(item.Title, _ => LeaveFor(this.Dialogs.CreateLicense(item.Title)), "icon_records"),
        OptionMenuOpenUrl link => new(item.Title, _ => Open(link.Url), "icon_next"),
        OptionMenuPrivacyPolicy policy => new(item.Title, _ => ShowPrivacyPolicy(policy), "icon_lock"),

        // The other reserved entries aren't listed at all.
        OptionMenuReserved10 => null,
        _ => Skip(item),
    };

    /// <summary>The row comes and goes alone, so that the list keeps its place and its selection.</summary>
    private void AddSwapRow(OptionMenuDialogModel model, OptionMenuContentModel below)
    {
        var swap = CreateSwitch(() => SwapLabel, model.ToggleSwapButtons, "icon_turn", TermDefinition.DungeonSettingDialog.Note_Swap);
        model.IsUseGamePadChanged.Subscribe(isUsed =>
        {
            if (!isUsed)
            {
                _rows.Remove(swap);
            }
            else if (!_rows.Contains(swap))
            {
                _rows.Insert(_rows.IndexOf(below) + 1, swap);
            }
        }).AddTo(Disposables);
    }

    private void ToggleGamePad()
    {
        Model.ToggleIsUseGamePad();
        if (Model.IsUseGamePad && Input.Gamepads is [])
        {
            Group.ShowAsync(TermDefinition.OptionMenuDialog.GamePadNotConnected, alignment: Alignment.UpperLeft).FireAndForget();
        }
    }

    private async Task OnSocialButtonClick(OptionMenuContentModel row, string format)
    {
        var (model, social) = (Model, this.RequireDataBagValue<SocialController>());
        await (model.IsSignin ? social.SignOutAsync() : social.ManuallySignIn(isForce: true));
        row.Label = model.IsSignin.Format(format);
    }

    private void ShowPrivacyPolicy(OptionMenuPrivacyPolicy policy)
    {
        if (GdprController.IsRequestLocationInEeaOrUnknown)
        {
            LeaveFor(this.Dialogs.CreateOptOut(policy));
            return;
        }

        Open(policy.Url);
        Close();
    }

    private void LeaveFor(object dialogModel)
    {
        Group.ShowAsync(dialogModel).FireAndForget();
        Close();
    }

    private async Task PlayCreditAsync()
    {
        var formerBgm = this.GetCurrentBgm();
        var roll = Group.ShowAsync(this.Dialogs.CreateCreditTitle(isAutomaticOnly: false));
        await Task.WhenAny(roll, this.FadeOut(AudioCategories.Bgm, FadeBeforeCredits));
        this.PlayExclusive(Musics.BgmTitle);
        var page = MainSceneBase?.GroupNavigator.CurrentPage as PageViewBase;
        ShowHomeAndOptionDialog(page, isEnabled: false);
        try
        {
            await roll;
        }
        finally
        {
            ShowHomeAndOptionDialog(page, isEnabled: true);
        }

        // The player may leave the menu, or the village, before the fade is over.
        var audio = this.GetDataBagValue<AudioPlayer>();
        await this.FadeOut(AudioCategories.Bgm);
        if (page is not { IsNavigationCanceled: true } && formerBgm is not null)
        {
            audio?.Stop(AudioCategories.Bgm);
            audio?.Play(formerBgm, EnsembleMode.IgnoreOrReplaceInCategory);
        }
    }

    /// <summary>The village's sprites need no hiding, since the roll covers the whole screen.</summary>
    private void ShowHomeAndOptionDialog(PageViewBase? page, bool isEnabled)
    {
        foreach (var view in (ReadOnlySpan<NavigatableViewBase?>)[this, page])
        {
            if (view.Exists() && view.ForegroundCanvasGroup is { } group)
            {
                group.Alpha = isEnabled ? 1 : 0;
            }
        }
    }
}
