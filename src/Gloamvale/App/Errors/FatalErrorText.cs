namespace Pelvane.Gloamvale;

/// <summary>What the player reads when the game has to end. The tables may be what has failed, so these texts aren't in them.</summary>
internal sealed record FatalErrorText(string Title, string Quit, string CanNotGoOn, string CheckDisk)
{
    private static readonly FatalErrorText Japanese = new(
        "エラー", "終了する", "ゲームを続けられません。", "ファイルを読み書きできません。ディスクの空き容量とアクセス権を確認してください。");

    private static readonly FatalErrorText English = new(
        "Error", "Quit", "The game can't go on.", "It couldn't read or write its files. Check that the disk has room and that you may write to it.");

    private static readonly FatalErrorText Chinese = new(
        "錯誤", "結束遊戲", "遊戲無法繼續。", "無法讀取或寫入檔案。請確認磁碟空間與存取權限。");

    /// <summary>In the language that the player has chosen, else in that of the system, else in English.</summary>
    public static FatalErrorText Current => LocalizationManager.Current is { IsLanguageSelected: true } chosen
        ? chosen.LanguageCode switch { LanguageCode.Ja => Japanese, LanguageCode.Zht => Chinese, _ => English }
        : Platform.Locale.Language switch { "ja" => Japanese, "zh" => Chinese, _ => English };

    /// <summary>Says why, and what may help.</summary>
    public string Describe(Exception exception)
    {
        var cause = exception.GetBaseException();
        var advice = cause is IOException or UnauthorizedAccessException ? $"\n{CheckDisk}" : "";
        return $"{CanNotGoOn}{advice}\n\n<size=22>{cause.Message.ToRichText(Palette.Muted)}</size>";
    }
}
