using Pelvane.Gloamvale.UI;
using PvCommon.UI.Controls;
using PvCommon.UI.Frames;
using Quarn;
using TaskNavigation.Navigatables.Dialogs;

namespace Pelvane.Gloamvale.Pages.Dungeon;

/// <summary>Changes settings during a run.</summary>
public sealed class DungeonSettingDialog : SettingDialogBase<DungeonSettingDialogModel>
{
    public DungeonSettingDialog(DialogFrame frame)
    {
        frame.Title = TermDefinition.DungeonSettingDialog.Title;
        var list = frame.AddList(static row => new DungeonSettingContent(row)).View;
        Show(() => Model.ContentModels, rows => list.DataContext = rows);
        list.ItemClicked.Subscribe<DungeonSettingContentModel>(row => FireAndForget(ChangeAsync(row.SettingType)));
        frame.AddCloseButton(Close, look: ButtonLook.Golden);
    }

    protected override void SaveClientConfig() => Model.SaveClientConfig();

    private async Task ChangeAsync(DungeonSettingType type)
    {
        if (type == DungeonSettingType.Sound)
        {
            await Group.ShowAsync(Model.CreateSoundSetting());
            return;
        }

        Model.Toggle(type);
        if (type == DungeonSettingType.GamePad && Model.IsUseGamePad && Input.Gamepads is [])
        {
            await Group.ShowAsync(TermDefinition.OptionMenuDialog.GamePadNotConnected);
        }
    }
}
