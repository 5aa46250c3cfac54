namespace Pelvane.Gloamvale.Pages.Dungeon;

/// <param name="Type">What the row leads to.</param>
/// <param name="Title">What it says.</param>
/// <param name="Icon">The name of its picture.</param>
public sealed record DungeonMenuContentModel(DungeonMenuType Type, string Title, string Icon)
{
    public DungeonMenuDialogResult Result { get; } = new(Type);
}
