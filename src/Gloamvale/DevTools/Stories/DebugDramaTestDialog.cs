/*
 * Uses one list for two levels: a click on a category replaces the rows with its scenes, and a
 * click on a scene hides the dialog while it plays. The close button steps back from scenes to
 * categories before it closes.
 */
namespace Pelvane.Gloamvale.Development;

/// <summary>Plays any story scene, for any character.</summary>
public sealed class DebugDramaTestDialog : DebugTestDialogBase<DebugDramaTestDialogModel>, IDramaConsumer, IAudioConsumer
{
    private DramaCategory _category = DramaCategory.Debug;

    public DebugDramaTestDialog(DialogFrame frame)
        : base(frame, static model => model.ContentModels)
    {
        var buttons = frame.AddButtonRow();
        var character = buttons.Add("", GamePad.ButtonType.Y, () => Model.ChangeCharacter());
        var close = buttons.AddClose(Leave);
        Show(() => Model.CharacterMaster.Name, name => character.Label = name);
        Show(() => ListsCategories, isFirst => close.Label = isFirst ? TermDefinition.Common.Close : TermDefinition.Common.Back);
    }

    /// <summary>
    /// Told from the first row, so an empty category counts as the scene level and Leave still
    /// leads back.
    /// </summary>
    private bool ListsCategories => Model.ContentModels is [{ Obj: DramaMaster }, ..];

    protected override void OnRowClicked(DebugContentModel row)
    {
        if (row.Obj is DramaMaster)
        {
            // Remembered because a scene's row carries just its own id, and PlayDrama needs both.
            _category = (DramaCategory)row.Id;
            Model.CreateDramaContentModels(row.Id);
        }
        else
        {
            FireAndForget(HideWhileAsync(() => this.PlayDrama(_category, row.Id, Model.CharacterMaster.Id, NavigationToken)));
        }
    }

    private void Leave()
    {
        if (ListsCategories)
        {
            Close();
        }
        else
        {
            Model.CreateCategoryContentModels();
        }
    }
}
