namespace Pelvane.Gloamvale.Pages;

/// <summary>The groups of pages, as they are navigated to.</summary>
public static class PageGroupNames
{
    public const string StartupTitleKey = "StartupTitle";
    public const string HomeKey = "Home";
    public const string DungeonKey = "Dungeon";
    public const string RanchKey = "Ranch";
    public const string BaseKey = "_Base";
}
