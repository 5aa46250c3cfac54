/*
 * Shows the tamed monsters in a grid where a click sets or takes away a mark, up to a limit. The
 * marks live in the cell models while the dialog is open, and only Decide hands them to the
 * gallery, so leaving by the close button stores nothing. RanchPage waits for the answer and goes
 * to the favourites when it is true.
 */
using System.Numerics;
using PvCommon.UI.Controls;
using Terms = Pelvane.Gloamvale.TermDefinition.FavoriteMonstersDialog;

namespace Pelvane.Gloamvale.Pages.Ranch;

/// <summary>Lets the player mark his favourites. It answers true when he has stored them.</summary>
public sealed class FavoriteMonstersDialog : ResultDialogBase<FavoriteMonstersDialogModel, bool>
{
    public FavoriteMonstersDialog(DialogFrame frame)
    {
        frame.Title = Terms.Title;
        // The count takes the negative colour once the limit is reached: with a limit of 10, 9 is
        // still normal and 10 is not.
        Show(
            () => Model.FavoriteCount.Format().ToRichText(Model.CanRegistered() ? ColorConstants.DefaultColor : ColorConstants.NegativeColor),
            frame.AddValues().Add(Terms.Title));
        var list = frame.AddGrid(new Vector2(GalleryCell.Size), FavoriteMonstersContent.Template);
        Show(() => Model.ContentModels, cells =>
        {
            list.View.DataContext = cells;
            list.Placeholder.Content = cells.Length == 0 ? Terms.NoCapturedMonstersMessage : "";
        });
        list.View.ItemClicked.Subscribe<FavoriteMonstersContentModel>(ToggleFavorite);

        var buttons = frame.AddButtonRow();
        buttons.AddClose(Close);
        var removeAll = buttons.Add(Terms.DeregistrationButtonLabel, GamePad.ButtonType.Y, () => Model.Deregistration());
        Show(() => Model.CurrentFavoriteCount > 0, isAnyMarked => removeAll.Interactable = isAnyMarked);

        // The button that confirms marks the selected monster.
        frame.AddButton(TermDefinition.Common.Decide, GamePad.ButtonType.Start, Decide, ButtonLook.Golden);
    }

    private void ToggleFavorite(FavoriteMonstersContentModel cell)
    {
        // The limit only holds back new marks. A marked cell can be cleared even when the list is
        // full, which is how room is made.
        if (cell.IsFavorite || Model.CanRegistered())
        {
            cell.IsFavorite = !cell.IsFavorite;
            // A cell's own change does not announce the new total; this call does.
            Model.UpdateFavoriteCount();
        }
        else
        {
            FireAndForget(Group.ShowAsync(string.Format(TermDefinition.EnemyGalleryDetailDialog.FavoriteLimitFormat, Model.FavoriteMaxCount)));
        }
    }

    private void Decide()
    {
        Model.SaveFavoriteMonsters();
        Close(true);
    }
}
