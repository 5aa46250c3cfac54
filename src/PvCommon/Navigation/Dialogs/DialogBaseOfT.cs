using PvCommon;

namespace TaskNavigation.Navigatables.Dialogs;

/// <summary>A dialog that knows the class of its model.</summary>
public abstract class DialogBase<TModel> : DialogBase, IDataContextType
    where TModel : class
{
    public Type DataContextType => typeof(TModel);

    protected TModel Model => (TModel)DataContext!;
}
