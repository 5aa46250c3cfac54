namespace TaskNavigation.Navigatables.Dialogs;

public static class DialogResultExtensions
{
    /// <summary>The default for a dialog that gives no such answer.</summary>
    public static T? GetResult<T>(this DialogBase? d) => d is IDialogResult<T> answer ? answer.Result : default;
}
