using PvCommon.UI.Controls;

namespace Pelvane.Gloamvale.Pages;

/// <summary>Asks for a language, of somebody who may not be able to read the present one.</summary>
public sealed class LanguageSelectionDialog : ResultDialogBase<LanguageSelectionDialogModel, LanguageMaster>
{
    private SelectableCollection<LanguageSelectionContentModel>? _languages;

    public LanguageSelectionDialog(DialogFrame frame)
    {
        frame.Title = $"{TermDefinition.SelectLanguageDialog.Title}\n<size=24>{TermDefinition.SelectLanguageDialog.SubText}</size>";
        var list = frame.AddList(static row => new LanguageSelectionContent(row));
        frame.AddButton(TermDefinition.Common.Decide, GamePad.ButtonType.A, () => Close(_languages!.SelectedItem!.LanguageMaster), ButtonLook.Golden);
        Show(() => Model, model =>
        {
            _languages = new(model.ContentModels, initialSelected: true);
            _languages.SelectedIndex = Math.Max(0, _languages.IndexOf(row => row.LanguageMaster.Code == model.Code));
            list.FirstModel = _languages.SelectedItem;
            list.View.DataContext = _languages;
        });

        // A click only ticks a row. Keys have chosen theirs with the cursor, so their confirmation is the answer.
        list.View.ItemClicked.Subscribe<LanguageSelectionContentModel>(row =>
        {
            if (Object.World.Events.HasConfirmed)
            {
                Close(row.LanguageMaster);
            }
        });
    }
}
