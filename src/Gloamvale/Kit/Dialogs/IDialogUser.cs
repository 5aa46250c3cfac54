using PvCommon.UI.Controls;

namespace Pelvane.Gloamvale;

/// <summary>A view that shows dialogs.</summary>
public interface IDialogUser : IComposite;
