using PvCommon.UI.Controls;

namespace Pelvane.Gloamvale.Development;

/// <summary>A list of things to try out. It gets out of the way of the one that is shown.</summary>
public abstract class DebugTestDialogBase<TModel> : DialogBase<TModel>
    where TModel : class
{
    protected DebugTestDialogBase(DialogFrame frame, Func<TModel, DebugContentModel[]> getRows)
    {
        var list = frame.AddList(static row => new DebugButtonContent(row));
        list.View.ItemClicked.Subscribe<DebugContentModel>(OnRowClicked);
        Show(() => getRows(Model), rows =>
        {
            list.View.DataContext = rows;
            list.ScrollTo(1);
        });
    }

    protected abstract void OnRowClicked(DebugContentModel row);

    /// <summary>Story scenes lie below this window, so taps and keys have to pass it.</summary>
    protected async Task HideWhileAsync(Func<Task> show)
    {
        var events = Object.World.Events;
        var selected = events.Selected;
        SetShown(false);
        try
        {
            await show();
        }
        finally
        {
            if (this.Exists())
            {
                SetShown(true);
                events.Selected = selected;
            }
        }
    }

    private void SetShown(bool isShown)
    {
        var group = Object.GetComponent<CanvasGroup>()!;
        (group.Alpha, group.BlocksPointer, group.Interactable) = (isShown ? 1 : 0, isShown, isShown);
    }
}
