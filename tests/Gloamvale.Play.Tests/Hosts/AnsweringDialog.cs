using InGame;
using Quarn;
using TaskNavigation.Navigatables.Dialogs;

namespace Gloamvale.Play.Tests;

/// <summary>Stands for every dialog and says yes at once.</summary>
internal sealed class AnsweringDialog : ResultDialogBase<bool>, IDialogResult<DungeonItem>, IDialogResult<ItemActionType>
{
    public static Template Template { get; } =
        new("Dialog", () => new QuarnObject("Dialog", new RectTransform()).AddComponent(new AnsweringDialog()).Object);

    /// <summary>What the last dialog was about.</summary>
    public static object? LastModel { get; set; }

    /// <summary>What it chooses when it is asked for an item; without one it gives up.</summary>
    public static DungeonItem? Item { get; set; }

    DungeonItem? IDialogResult<DungeonItem>.Result => Item;

    ItemActionType IDialogResult<ItemActionType>.Result => ItemActionType.Use;

    protected override Task OnDataContextChangedAsync(CancellationToken ct)
    {
        LastModel = DataContext;
        CloseImmediately(true);
        return Task.CompletedTask;
    }
}
