namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>Shows a character in a headgear, and answers whether it stays on.</summary>
public sealed class HeadgearDetailDialog : ResultDialogBase<HeadgearDetailDialogModel, bool>
{
    private const float PictureSize = 300;

    public HeadgearDetailDialog(DialogFrame frame)
    {
        Show(() => Model.Name, name => frame.Title = name);
        var figure = RenderCharacterView.AddTo(frame.Body.AddLine("Figure", alignment: Alignment.MiddleCenter), PictureSize, turnEnabled: true);
        Show(() => Model.RenderCharacter, model => (figure.IsVisible, figure.DataContext) = (model is not null, model));
        Show(() => Model.Description, frame.AddText(alignment: Alignment.UpperCenter));
        var effects = frame.AddBox();
        Show(() => Model.GetAbilityEffectText(), text =>
        {
            effects.Content = $"{TermDefinition.Common.Ability.ToRichText(Palette.Muted)}\n{text.TrimEnd()}";
            effects.Object.Parent!.ActiveSelf = text.Length > 0;
        });

        var answers = frame.AddButtonRow();
        answers.AddClose(Close);
        answers.Add(TermDefinition.Common.Equipment, GamePad.ButtonType.A, () => Close(true), ButtonLook.Golden);
    }
}
