using Pelvane.Gloamvale;
using PvCommon.UI.Controls;
using Quarn;
using TaskNavigation.Navigatables.Dialogs;

namespace InGame;

/// <content>Windows that open over a run. They close with its page.</content>
public sealed partial class MainSystem
{
    private DialogModelFactory DialogModelFactory => field ??= this.RequireDataBagValue<DialogModelFactory>();

    internal Task ShowDialog(object model) => this.GetDialogGroup().ShowAsync(model, NavigationToken);

    /// <summary>Ends as soon as the player has chosen. What comes next needn't wait until the window has faded.</summary>
    private Task<T?> Choose<T>(object model) => this.GetDialogGroup().ShowAsync<T>(model, NavigationToken, millisecondsDelay: 0);

    internal Task ShowText(string text) => this.GetDialogGroup().ShowAsync(text, alignment: Alignment.UpperLeft);

    /// <summary>True for the positive answer.</summary>
    private Task<bool> Ask(string text, IEnumerable<string>? buttonLabels = null, bool? costlyAnswer = null) => this.GetDialogGroup().ShowAsync<bool>(
        new CommonDialogModel("", text, CommonDialogMode.OkCancel, buttonLabels) { CostlyAnswer = costlyAnswer }, CancellationToken.None, CancellationToken.None);
}
