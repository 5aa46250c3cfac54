namespace Pelvane.Gloamvale.Pages.Home;

public enum CharacterSelectionNavigationType
{
    Back = 0,
    Changed = 1,

    /// <summary>Leads to the character's headgear.</summary>
    Medal = 2,
}
