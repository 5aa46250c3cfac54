using PvCommon.UI.Controls;

namespace Pelvane.Gloamvale.Pages;

public static class LanguageSelectionExtensions
{
    extension(DialogModelFactory factory)
    {
        public LanguageSelectionDialogModel CreateLanguageSelection(LocalizationManager localization) =>
            new([.. factory.Game.Masters.Languages.Select(static language => new LanguageSelectionContentModel(language))], localization.LanguageCode);
    }

    extension(IDialogUser dialogUser)
    {
        /// <summary>Asks for a language. True when the tables were loaded anew in it; what is on the screen still shows the old texts.</summary>
        public async Task<bool> SelectLanguageAsync(CancellationToken ct)
        {
            var localization = dialogUser.RequireDataBagValue<LocalizationManager>();
            var question = dialogUser.Dialogs.CreateLanguageSelection(localization);
            var language = await dialogUser.GetDialogGroup().ShowAsync<LanguageMaster>(question, ct);
            if (language is null || (localization.IsLanguageSelected && language.Code == localization.LanguageCode))
            {
                return false;
            }

            localization.SaveLanguageCodeSetting(language.Code);
            await dialogUser.RequireDataBagValue<ILoading>().LoadingOn(token => localization.LoadMastersAsync(language.Code, token), ct);
            return true;
        }
    }
}
