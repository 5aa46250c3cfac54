using Pelvane.Gloamvale.ResourceModel;

namespace Pelvane.Gloamvale.Pages;

/// <summary>Lets the player write a line, and answers with it; with nothing when the player stepped back.</summary>
public sealed class CommonInputDialog : ResultDialogBase<CommonInputDialogModel, string>
{
    public CommonInputDialog(DialogFrame frame)
    {
        Show(() => Model.TitleText, title => frame.Title = title);
        var field = frame.AddField();
        Show(() => Model.DefaultText, hint => ((Text)field.Placeholder!).Content = hint);

        // Letters belong to the field, so no key presses the buttons.
        var buttons = frame.AddButtonRow();
        buttons.Add(TermDefinition.Common.Close, null, Close).Sound = SoundEffects.SystemCancel;
        buttons.Add(TermDefinition.Common.Decide, null, () => Close(field.Text), ButtonLook.Golden);
    }
}
