namespace Pelvane.Gloamvale;

/// <summary>Knows where the page shown now opens its dialogs.</summary>
public interface IPageDialogGroupGetter
{
    /// <summary>Null between pages.</summary>
    DialogGroup? GetCurrentPageDialogGroup();
}
