using GeneratedCommon.Tasks;
using Quarn;

namespace PvCommon.UI.Controls;

public static class CommonViewExtensions
{
    /// <summary>Whether the view and every panel around it are enabled.</summary>
    public static bool IsAllParentsEnabled(this IView? view)
    {
        if (view is null)
        {
            return false;
        }

        for (var node = view; node is not null; node = node.GetParentPanel())
        {
            if (!node.IsEnabled)
            {
                return false;
            }
        }

        return true;
    }

    public static CommonPanel? GetParentPanel(this IView view) => (view as QuarnBehaviour)?.Object.GetParentPanel();

    public static CommonPanel? GetParentPanel(this QuarnObject target) => target.Parent?.GetComponentInParent<CommonPanel>();

    /// <summary>Disables the view until the task ends, in whatever way.</summary>
    public static Task<bool> DisableWhileTask(this IView view, Task task)
    {
        view.IsEnabled = false;
        return task.Then(_ => view.IsEnabled = true);
    }
}
