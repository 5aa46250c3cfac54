using PvCommon;

namespace Pelvane.Gloamvale.UI;

/// <summary>A row of a list that knows the class of its model. The whole row is a button.</summary>
public abstract class CommonButton<TModel> : CommonButton, IDataContextType
    where TModel : class
{
    public Type DataContextType => typeof(TModel);

    protected TModel Model => (TModel)DataContext!;
}
