namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>Where the player wants to go from the last window before a run.</summary>
public enum SelectDungeonNavigationType
{
    Back = 0,
    GoForward = 1,
    StoreHouse = 2,
    MyBag = 3,
    CharacterSelection = 4,
}
