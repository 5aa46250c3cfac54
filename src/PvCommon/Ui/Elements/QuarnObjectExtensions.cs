using Quarn;

namespace PvCommon.UI.Controls;

public static class QuarnObjectExtensions
{
    /// <summary>Takes the data context from every view in the tree, hidden ones included.</summary>
    public static void ClearDataContextRecursive(this QuarnObject target)
    {
        foreach (var view in target.GetComponentsInChildren<BindingTarget>(includeInactive: true))
        {
            view.DataContext = null;
        }
    }
}
