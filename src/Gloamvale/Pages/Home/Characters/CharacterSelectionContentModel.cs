/*
 * Gives the selection dialog what it shows of a character, read from the master data, and asks the
 * character model at each read whether that character is unlocked.
 */
namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>Somebody whom the player can choose, now or one day.</summary>
public sealed class CharacterSelectionContentModel(int index, CharacterMaster master, CharacterModel characterModel, GameSettingMasterDrama dramaSetting)
{
    public int Index => index;

    public CharacterMaster Master => master;

    /// <summary>Of the portrait.</summary>
    public string ActorPath => master.Actor.GetPortraitPath(dramaSetting);

    public int ImageId => master.ImageId;

    public string CharacterName => master.Name;

    public string Description => master.Description;

    public bool IsUnLockd => characterModel.IsUnlocked(master.Id);

    /// <summary>
    /// Only the first ability counts; null when there is none.
    /// </summary>
    public Ability? Ability => master.Abilities?.FirstOrDefault();
}
