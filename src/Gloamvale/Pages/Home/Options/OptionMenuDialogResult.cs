namespace Pelvane.Gloamvale.Pages.Home;

public enum OptionMenuDialogResult
{
    None = 0,
    BackStartup = 1,
    Opening = 2,
    DisplayTotalDungeonPlayTime = 3,
}
