using PvCommon.UI.Controls;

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
        switch (type)
        {
            case DungeonSettingType.Sound:
                await Group.ShowAsync(Model.CreateSoundSetting());
                break;
            case DungeonSettingType.FastMode:
                Model.ToggleFastMode();
                break;
            case DungeonSettingType.LeftHand:
                Model.ToggleIsLeftHanded();
                break;
            case DungeonSettingType.Dash:
                Model.ToggleDashMode();
                break;
            case DungeonSettingType.Swap:
                Model.ToggleSwapButtons();
                break;
            case DungeonSettingType.GamePad:
                Model.ToggleIsUseGamePad();
                if (Model.IsUseGamePad && Input.Gamepads is [])
                {
                    await Group.ShowAsync(TermDefinition.OptionMenuDialog.GamePadNotConnected);
                }

                break;
        }
    }
}
