namespace Pelvane.Gloamvale.Pages.Home;

/// <param name="IsAutomaticOnly">Whether the player only watches, and the roll closes by itself.</param>
/// <param name="IsDay">Whether the morning has come.</param>
public sealed record CreditTitleDialogModel(bool IsAutomaticOnly, bool IsDay)
{
    public CreditTitleContentModel[] ContentModels { get; } =
    [
        new("Main Programmer", ["Wren"], 160),
        new("Programmers", ["Pebble", "Tansy", "Doodle", "Soot"], 160),
        new("Dotter(PixelArt)", ["Poppy"], 300),
        new("Character Designer", ["The Witch"], 160),
        new("Assistant Map Designer", ["Gorm the Cairn"], 160),
        new("Technical Artist", ["The Gloam Dragon"], 160),
        new("Music Composer", ["Bell"], 300),
        new("Localization", ["Wren (English)", "Pebble (English)", "Tansy (Japanese)", "Bell (Japanese)", "Poppy (Chinese)", "Doodle (Chinese)"], 300),
        new("Special Thanks", ["The Fairy Queen"], 300),
        new("Producer & Director", ["The Gloam Lord"], 540),
        new("Produced by", ["the Gloamvale team"], 540),
    ];
}
