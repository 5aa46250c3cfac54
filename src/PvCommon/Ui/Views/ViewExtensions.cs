using Quarn;

namespace PvCommon.UI.Controls;

/// <summary>Shows an object in a view, and hides the view again.</summary>
public static class ViewExtensions
{
    public static void Enable(this QuarnObject? view, object? dataContext) => Show(view, true, dataContext);

    public static void Disable(this QuarnObject? view) => Show(view, false, null);

    private static void Show(QuarnObject? target, bool isVisible, object? dataContext)
    {
        if (!target.Exists())
        {
            return;
        }

        foreach (var component in target.GetComponents<TypedQuarnBehaviour>().ToArray())
        {
            if (component is IView view)
            {
                view.IsVisible = isVisible;
            }

            (component as BindingTarget)?.OnDataContextChanging();
            (component as IBindingTarget).WithDataContext(dataContext);
        }
    }
}
