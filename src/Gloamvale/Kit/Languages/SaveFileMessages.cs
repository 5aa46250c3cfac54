using Pelvane.Gloamvale.Game;

namespace Pelvane.Gloamvale;

/// <summary>Tells the player of a file that the game can't use.</summary>
public static class SaveFileMessages
{
    /// <summary>Why the game can't start.</summary>
    public static string GetStartMessage(this SaveFileException exception) => exception.Trouble == SaveFileTrouble.GameIsRunning
        ? TermDefinition.Common.GameIsRunningMessage
        : string.Format(TermDefinition.Common.CannotStartFormat, exception.GetFileAndReason());

    /// <summary>What is wrong while the game goes on.</summary>
    public static string GetMessage(this SaveFileException exception) =>
        exception.IsSaving ? string.Format(TermDefinition.Common.CannotSaveFormat, exception.GetFileAndReason()) : exception.GetFileAndReason();

    private static string GetFileAndReason(this SaveFileException exception)
    {
        var reason = exception.Trouble switch
        {
            SaveFileTrouble.DiskFull => TermDefinition.Common.IOErrorMessage,
            SaveFileTrouble.NoAccess => TermDefinition.Common.FileAccessDeniedMessage,

            // The system's own words are English, so they come second.
            _ => $"{TermDefinition.Common.FileUnusableMessage}\n<size=22>{exception.InnerException!.Message.ToRichText(Palette.Muted)}</size>",
        };
        return $"{reason}\n<size=22>{exception.FilePath.ToRichText(Palette.Muted)}</size>";
    }
}
