/*
 * Shows one list of rows, filled with either the options or the backup menu as the model asks. A
 * click calls the row's SelectedAction, which goes through Run and so starts at most one action at
 * a time. Closing with the button answers false; a changed language or a restored backup answers
 * true.
 */
using PvCommon.UI.Controls;

namespace Pelvane.Gloamvale.Pages;

/// <summary>The title's options, or its backup menu. Answers true when the title must be built anew.</summary>
public sealed partial class TitleSettingDialog : SettingDialogBase<TitleSettingDialogModel, bool>, IDialogUser
{
    /// <summary>
    /// Starts out completed so that the first click passes the check in Run.
    /// </summary>
    private Task _action = Task.CompletedTask;

    public TitleSettingDialog(DialogFrame frame)
    {
        var list = frame.AddList(static row => new OptionMenuContent(row));
        list.IsTight = true;
        // Rows are made inside the callback because they depend on the model, which the
        // constructor doesn't read itself.
        Show(() => Model.IsCloudMenu, isCloudMenu =>
        {
            frame.Title = isCloudMenu ? TermDefinition.TitleSettingDialog.CloudMenuTitle : TermDefinition.OptionMenuDialog.Title;
            list.View.DataContext = isCloudMenu ? CreateCloudRows() : CreateOptionRows();
        });
        // One subscription serves both menus, since each row carries its own action.
        list.View.ItemClicked.Subscribe<OptionMenuContentModel>(static row => row.SelectedAction(row));
        frame.AddCloseButton(() => Close(false));
    }

    protected override void SaveClientConfig() => Model.SaveClientConfig();

    private OptionMenuContentModel[] CreateCloudRows() =>
    [
        CreateRow(TermDefinition.TitleSettingDialog.SaveToCloud, SaveAsync, "icon_storehouse"),
        CreateRow(TermDefinition.TitleSettingDialog.RestoreFromCloud, RestoreAsync, "icon_turn"),
    ];

    private OptionMenuContentModel[] CreateOptionRows() =>
    [
        CreateRow(TermDefinition.OptionMenuDialog.VolumeSettings, () => Group.ShowAsync(this.Dialogs.CreateSoundSetting()), "icon_sound"),
        CreateRow(
            string.Format(TermDefinition.OptionMenuDialog.ChangeLanguageSettingFormat, this.GetDataBagValue<LocalizationManager>()?.CurrentLanguageDisplayName),
            ChangeLanguageAsync,
            "icon_gallery",
            TermDefinition.SelectLanguageDialog.SubText),
    ];

    /// <summary>
    /// The row that is passed on a click is ignored, because the action already knows what to do.
    /// </summary>
    private OptionMenuContentModel CreateRow(string label, Func<Task> action, string iconName, string? note = null) =>
        new(label, _ => Run(action), iconName) { Note = note };

    /// <summary>A row does nothing while the action of another one, or its own, still runs.</summary>
    private void Run(Func<Task> action)
    {
        // A task that failed or was cancelled is completed too, so an action that goes wrong
        // doesn't lock the menu.
        if (_action.IsCompleted)
        {
            FireAndForget(_action = action());
        }
    }

    private async Task ChangeLanguageAsync()
    {
        // False means that the choice brought no change to show, and the dialog stays open.
        if (await this.SelectLanguageAsync(NavigationToken))
        {
            Close(true);
        }
    }
}
