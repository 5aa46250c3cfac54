using PvCommon;

namespace TaskNavigation.Navigatables.Dialogs;

/// <summary>A dialog that knows the class of its model and answers with a value.</summary>
public abstract class ResultDialogBase<TModel, TResult> : ResultDialogBase<TResult>, IDataContextType
    where TModel : class
{
    public Type DataContextType => typeof(TModel);

    protected TModel Model => (TModel)DataContext!;
}
