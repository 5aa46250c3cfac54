namespace Pelvane.Gloamvale.Pages.Home;

public sealed class FaqDialog(DialogFrame frame) : DocumentDialogBase<FaqDialogModel>(frame);
