namespace TaskNavigation.Navigatables.Dialogs;

public interface IDialogResult<out TResult>
{
    TResult? Result { get; }
}
