/*
 * Supplies the rows of the story dialog and the character whose version is played. Replacing
 * ContentModels raises the change that makes the dialog show the other level; the chosen character
 * is kept across levels.
 */
using GeneratedCommon.Data;

namespace Pelvane.Gloamvale.Development;

/// <summary>The categories of story scenes, or the scenes of one.</summary>
public sealed class DebugDramaTestDialogModel : BindableBase
{
    private readonly MasterRepository _masters;
    private readonly CharacterMaster[] _characterMasters;
    private int _characterIndex;

    public DebugDramaTestDialogModel(MasterRepository masters)
    {
        (_masters, _characterMasters) = (masters, [.. masters.Characters]);
        CreateCategoryContentModels();
    }

    public DebugContentModel[] ContentModels
    {
        get;
        private set => SetProperty(ref field, value, nameof(ContentModels));
    } = [];

    /// <summary>Whose version of a scene is played.</summary>
    public CharacterMaster CharacterMaster => _characterMasters[_characterIndex];

    public void CreateCategoryContentModels() =>
        ContentModels = [.. _masters.Dramas.Select(static category => DebugContentModel.Numbered(category.Id, category.Title, category))];

    /// <summary>
    /// The id has to come from a category row, as an unknown one isn't handled.
    /// </summary>
    public void CreateDramaContentModels(int categoryId) =>
        ContentModels = [.. _masters.GetDrama(categoryId)!.Dramas.Select(static drama => DebugContentModel.Numbered(drama.Id, drama.Title, drama))];

    public void ChangeCharacter()
    {
        // Wraps around: with 3 characters, index 2 is followed by 0. There must be at least one.
        _characterIndex = (_characterIndex + 1) % _characterMasters.Length;
        // CharacterMaster is computed from the index, so its change has to be announced by hand.
        OnPropertyChanged(nameof(CharacterMaster));
    }
}
