/*
 * Adds to the dialog factory a method that makes the settings model from the factory's own game.
 */
namespace Pelvane.Gloamvale.Pages.Startup;

public static class TitleSettingDialogModels
{
    extension(DialogModelFactory factory)
    {
        public TitleSettingDialogModel CreateTitleSetting(bool isDungeonSuspended, bool isCloudMenu) => new(factory.Game, isDungeonSuspended, isCloudMenu);
    }
}
