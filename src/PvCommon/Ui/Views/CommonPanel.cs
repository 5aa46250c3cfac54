namespace PvCommon.UI.Controls;

/// <summary>A view whose switch also sets those of all views inside, also the ones that were set by themselves before.</summary>
public class CommonPanel : CommonView, IViewPanel
{
    public override bool IsEnabled
    {
        get => base.IsEnabled;
        set
        {
            base.IsEnabled = value;
            foreach (var child in Children)
            {
                child.IsEnabled = value;
            }
        }
    }

    /// <summary>All views inside, hidden ones included.</summary>
    public IEnumerable<IView> Children =>
        Object.GetComponentsInChildren<IView>(includeInactive: true).Where(view => view != this);

    public Task Close()
    {
        IsEnabled = false;
        Destroy(Object);
        return Task.CompletedTask;
    }
}
