namespace Pelvane.Gloamvale.Pages.Home;

public sealed class GameGuideDialog(DialogFrame frame) : DocumentDialogBase<GameGuideDialogModel>(frame);
