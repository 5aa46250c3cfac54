namespace Pelvane.Gloamvale.Pages;

/// <summary>Tells of an error. It works before the game has started, without sound and keys of its own.</summary>
public sealed class ErrorDialog : ResultDialogBase<ErrorDialogModel, bool>
{
    public ErrorDialog(DialogFrame frame)
    {
        Show(() => Model.Title, title => frame.Title = title);
        Show(() => Model.Description, frame.AddText());
        var goOn = frame.AddButton("", null, () => Close(true), ButtonLook.Golden);
        var close = frame.AddCloseButton(() => Close(false));
        Show(() => Model, model =>
        {
            var hasChoice = model.ContinueBtnLabel is not null;
            (close.Label, goOn.Label, goOn.IsVisible) = (model.CloseBtnLabel, model.ContinueBtnLabel, hasChoice);
            close.SetLook(hasChoice ? default : ButtonLook.Golden);
        });
    }
}
