using PvCommon.UI.Controls;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>Offers the boost. It answers true when the player takes it.</summary>
public sealed class ExpBoostDialog : ResultDialogBase<ExpBoostDialogModel, bool>
{
    private const int BoostHelp = 2009;

    public ExpBoostDialog(DialogFrame frame)
    {
        frame.Medallion.SetSprite(AssetBundleAssetLoader.Load<Sprite>("Images/UI/icon_boost"));
        frame.Title = TermDefinition.HomePage.Boost;
        frame.AddText(TermDefinition.ExpBoostDialog.Description, Alignment.UpperCenter);
        var buttons = frame.AddButtonRow();
        buttons.AddClose(Close);
        buttons.Add(TermDefinition.ExpBoostDialog.Free, GamePad.ButtonType.Y, () => FireAndForget(TakeAsync()), ButtonLook.Golden);
        this.PlayHelpOnceOpen(BoostHelp);
    }

    private async Task TakeAsync()
    {
        if (await this.RequireDataBagValue<AdManager>().ShowMovieRewardAsync(AdManager.AdType.ExpBoost, TermDefinition.ExpBoostDialog.SoldOut, NavigationToken))
        {
            Close(true);
        }
    }
}
