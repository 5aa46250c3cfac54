using Quarn;
using TaskNavigation.Navigatables.Dialogs;

namespace Gloamvale.Content.Tests.Runs;

/// <summary>Stands for every dialog and says yes at once.</summary>
internal sealed class AnsweringDialog : ResultDialogBase<bool>
{
    public static Template Template { get; } =
        new("Dialog", () => new QuarnObject("Dialog", new RectTransform()).AddComponent(new AnsweringDialog()).Object);

    /// <summary>What the last dialog was about.</summary>
    public static object? LastModel { get; set; }

    protected override Task OnDataContextChangedAsync(CancellationToken ct)
    {
        LastModel = DataContext;
        CloseImmediately(true);
        return Task.CompletedTask;
    }
}
