namespace Pelvane.Gloamvale;

/// <summary>Shows a finished run, which the player may keep from being forgotten or watch again.</summary>
public sealed class AdventureResultDetailDialog : AdventureResultDetailDialogBase<AdventureResultDetailDialogModel>, IDialogUser
{
    public AdventureResultDetailDialog(DialogFrame frame)
        : base(frame)
    {
        Trophies.AddButton().Bind(null, () => FireAndForget(Group.ShowAsync(this.Dialogs.CreateSealedDetail(Model.AdventureResult.Sealed!.Value), NavigationToken)));
        var buttons = frame.AddButtonRow();
        var replay = buttons.Add(TermDefinition.AdventureResultDetailDialog.Replay, GamePad.ButtonType.X, () => FireAndForget(ReplayAsync()));
        var protect = buttons.Add("", GamePad.ButtonType.Y, () => FireAndForget(ProtectAsync()));
        frame.AddCloseButton(() => Close(AdventureResultDetailDialogResult.Close), look: ButtonLook.Golden);
        Show(() => !Model.IsOneTimeDungeon, isShown => replay.IsVisible = isShown);
        Show(() => Model.ProtectButtonEnabled, isShown => protect.IsVisible = isShown);
        Show(() => Model.AdventureResult.ProtectedChanged, changes => DataContextDisposables.Add(changes.Subscribe(_ =>
            protect.Label = Model.AdventureResult.IsProtected
                ? TermDefinition.AdventureResultDetailDialog.Protected
                : TermDefinition.AdventureResultDetailDialog.Protect)));
    }

    private async Task ProtectAsync()
    {
        if (!Model.TrySetProtect(!Model.AdventureResult.IsProtected))
        {
            await Group.ShowAsync(TermDefinition.AdventureResultDetailDialog.WarnProtectLimit, alignment: Alignment.UpperLeft);
        }
    }

    private async Task ReplayAsync()
    {
        if (Model.ValidateAdventureResult().Ok)
        {
            Close(AdventureResultDetailDialogResult.Replay);
        }
        else
        {
            await Group.ShowAsync(TermDefinition.AdventureResultDetailDialog.ReplayDataFormatIsOld, alignment: Alignment.UpperLeft);
        }
    }
}
