namespace Pelvane.Gloamvale.Pages.Home;

/// <content>What the windows on the way to a dungeon answer.</content>
public partial class HomeViewBase
{
    /// <summary>Where the player wants to go from the last window before a run.</summary>
    public enum SelectDungeonNavigationType
    {
        Back = 0,
        GoForward = 1,
        StoreHouse = 2,
        MyBag = 3,
        CharacterSelection = 4,
    }

    public enum CharacterSelectionNavigationType
    {
        Back = 0,
        Changed = 1,

        /// <summary>Leads to the character's headgear.</summary>
        Medal = 2,
    }

    /// <summary>The floor and the level count only when the player goes forward.</summary>
    public readonly record struct DungeonSelectionResult(SelectDungeonNavigationType NavigationType, int FloorNumber = 1, int PlayerLevel = 1);

    public sealed record CharacterSelectionResult(CharacterSelectionNavigationType NavigationType, int CharacterId)
    {
        public static CharacterSelectionResult Close() => new(CharacterSelectionNavigationType.Back, 0);

        public static CharacterSelectionResult ChangeCharacter(int characterId) => new(CharacterSelectionNavigationType.Changed, characterId);

        public static CharacterSelectionResult MedalShop(int characterId) => new(CharacterSelectionNavigationType.Medal, characterId);
    }
}
