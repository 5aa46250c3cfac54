using Pelvane.Gloamvale.Pages;

namespace Pelvane.Gloamvale;

/// <summary>Asks for consent to the privacy policy where the law demands it.</summary>
public static class GdprController
{
    /// <summary>Greece and the United Kingdom have two codes each: the European Union's, and the one that systems report.</summary>
    private static readonly HashSet<string> Regions =
    [
        "BE", "EL", "GR", "LT", "PT", "BG", "ES", "LU", "RO", "CZ", "FR", "HU", "SI", "DK", "HR", "MT", "SK",
        "DE", "IT", "NL", "FI", "EE", "CY", "AT", "SE", "IE", "LV", "PL", "UK", "GB", "CH", "NO", "IS", "LI",
    ];

    public static bool IsRequestLocationInEeaOrUnknown => string.IsNullOrEmpty(Platform.Locale.Region) || Regions.Contains(Platform.Locale.Region);

    /// <summary>Ends when the player has agreed, now or earlier, or needn't. Without a privacy policy in the tables there is nothing to agree to.</summary>
    public static async Task GdprConsentRequestAsync(DialogGroup dialogGroup, GameModel game, CancellationToken ct)
    {
        var question = new DialogModelFactory(game).CreateGdprConsentRequest();
        if (question.PrivacyPolicy is null || !IsRequestLocationInEeaOrUnknown || game.OptionModel.GetGdprAgreed())
        {
            return;
        }

        while (!await dialogGroup.ShowAsync<bool>(question, ct))
        {
            await dialogGroup.ShowAsync("", TermDefinition.GdprController.Retry, immediateCt: ct);
        }

        game.OptionModel.SetGdprAgreed();
    }
}
