using Pelvane.Gloamvale.Pages.Home;

namespace Pelvane.Gloamvale;

/// <summary>Makes the models of the option menu and of the windows behind it.</summary>
public static class MenuDialogModels
{
    extension(DialogModelFactory factory)
    {
        public FaqDialogModel CreateFaq(string title, DocumentItem[] items) => new(title, items);

        public GameGuideDialogModel CreateGameGuide(string title, DocumentItem[] items) => new(title, items);

        public OptionMenuDialogModel CreateOptionMenu() => new(factory.Game.OptionModel, factory.Game.HomeModel);

        public SupportMenuDialogModel CreateSupportMenu(OptionMenuSupport record) => new(record.FaqItems);
    }
}
