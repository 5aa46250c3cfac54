/*
 * Adapts the shared message dialog to this game. Whenever the data context changes, the buttons
 * get their sounds and their looks, which warn of an answer that costs something, and then gamepad
 * keys if a controller is found. The model's CostlyAnswer steers both the colours and which ways
 * of closing remain.
 */
using Pelvane.Gloamvale.ResourceModel;
using PvCommon.Audio;
using PvCommon.UI.Controls;

namespace Pelvane.Gloamvale;

/// <summary>The game's message and question. Its buttons speak the player's language, sound, and can be pressed by keys.</summary>
public sealed class CommonDialog(DialogFrame frame) : TaskNavigation.Navigatables.Dialogs.CommonDialog(frame, static () => new CommonButton()), IOpeningSound
{
    /// <summary>
    /// Any data context other than a refusing CommonDialogModel gets the ordinary sound.
    /// </summary>
    public IPlayList OpeningSound => DataContext is CommonDialogModel { IsRefusal: true } ? SoundEffects.EffectEmptyAction : SoundEffects.SystemOpenDialog;

    protected override string CloseButtonText => TermDefinition.Common.Close;

    protected override string NegativeButtonText => TermDefinition.Common.Cancel;

    protected override string PositiveButtonText => TermDefinition.Common.Ok;

    protected override void OnDataContextChanged()
    {
        base.OnDataContextChanged();
        // The casts rely on the factory passed to the base constructor, which makes only
        // CommonButton.
        var (close, negative, positive) = ((CommonButton)CloseButton, (CommonButton)NegativeButton, (CommonButton)PositiveButton);
        close.Sound = negative.Sound = SoundEffects.SystemCancel;
        positive.Sound = SoundEffects.SystemOk;
        // Names the answer that costs something: true makes OK red and Cancel golden, false makes
        // Cancel red and OK golden, null leaves Cancel plain and OK golden.
        var costly = (DataContext as CommonDialogModel)?.CostlyAnswer;
        negative.SetLook(costly switch { true => ButtonLook.Golden, false => ButtonLook.Red, null => ButtonLook.Plain });
        positive.SetLook(costly == true ? ButtonLook.Red : ButtonLook.Golden);
        // Here backing out is the costly answer, so the dialog must not be closed from outside,
        // and B stays unbound below.
        if (costly == false)
        {
            CanCloseExternally = false;
            HoldBack(negative.UIButton, positive.UIButton);
        }

        if (this.GetDataBagValue<GamePadController>() is not { } gamePad)
        {
            return;
        }

        if (DataContext is CommonDialogModel { Mode: CommonDialogMode.OkCancel })
        {
            Bind(GamePad.ButtonType.A, positive, answer: true);
            if (costly != false)
            {
                Bind(GamePad.ButtonType.B, negative, answer: false);
            }
        }
        else
        {
            // With a single button both keys close the dialog, and both answer false.
            Bind(GamePad.ButtonType.A, close, answer: false);
            Bind(GamePad.ButtonType.B, close, answer: false);
        }

        void Bind(GamePad.ButtonType type, CommonButton button, bool answer)
        {
            // Registered with the data context's disposables, since this method binds again for
            // each new context.
            gamePad.ButtonDown(type, button, DataContextDisposables, () => Close(answer), isShowButtonIcon: false);
            GamePadController.ShowIcon(new GamePad.MenuButton(type), button.Object, ignoreLayout: false);
        }
    }
}
