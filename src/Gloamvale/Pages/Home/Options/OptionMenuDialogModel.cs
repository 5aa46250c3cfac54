namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>The player's options. A change counts at once and is stored later.</summary>
public sealed class OptionMenuDialogModel(OptionModel optionModel, HomeModel homeModel)
{
    public bool IsSignin => optionModel.IsSignin;

    public bool UsePushNotifications => optionModel.UsePushNotifications;

    public bool IsUseGamePad => optionModel.IsUseGamePad;

    public bool SwapButtons => optionModel.SwapButtons;

    public IObservable<bool> IsUseGamePadChanged => optionModel.IsUseGamePadChanged;

    public IEnumerable<OptionMenu> GetOptionMenuItems() => homeModel.GetOptionMenuItems();

    public void ToggleIsSignin() => optionModel.IsSignin = !IsSignin;

    public void ToggleUsePushNotifications() => optionModel.UsePushNotifications = !UsePushNotifications;

    /// <summary>It can be switched on before a gamepad is plugged in.</summary>
    public void ToggleIsUseGamePad() => optionModel.IsUseGamePad = !IsUseGamePad;

    public void ToggleSwapButtons() => optionModel.SwapButtons = !SwapButtons;

    public void SaveClientConfig() => optionModel.SaveClientConfig();
}
