namespace TaskNavigation.Navigatables.Dialogs;

/// <summary>A dialog that answers with a value. Whatever closes it from outside leaves the default.</summary>
public abstract class ResultDialogBase<TResult> : DialogBase, IDialogResult<TResult>
{
    public virtual TResult? Result { get; protected set; }

    internal override void OnReleasing()
    {
        base.OnReleasing();
        Result = default;
    }

    protected void Close(TResult result)
    {
        Result = result;
        Close();
    }

    protected void CloseImmediately(TResult result)
    {
        Result = result;
        CloseImmediately();
    }
}
