namespace TaskNavigation.Navigatables.Dialogs;

public readonly record struct DialogEventArgs(DialogBase Dialog, object DataContext);
