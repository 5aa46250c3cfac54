using Pelvane.Gloamvale.Pages;

namespace Pelvane.Gloamvale;

/// <summary>
/// Makes what dialogs show, and hands each model the parts of the game that it needs: callers pass only what they know
/// themselves. The kit's dialogs have their lines here; every other folder of windows adds its own as extensions.
/// </summary>
public sealed class DialogModelFactory(GameModel game)
{
    public GameModel Game => game;

    public CommonInputDialogModel CreateCommonInput(string titleText, string defaultText) => new(titleText, defaultText);

    public ErrorDialogModel CreateError(string title, string description, string closeBtnLabel) => new(title, description, closeBtnLabel);

    public ImageDialogModel CreateImage(string description, int imageId, int scale) => new(description, imageId, scale);

    public SoundSettingDialogModel CreateSoundSetting() => new(game.OptionModel);
}
