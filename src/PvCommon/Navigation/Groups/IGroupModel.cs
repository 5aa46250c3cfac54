namespace TaskNavigation.GroupNavigation;

/// <summary>A group's model that is told when its group is entered and left.</summary>
public interface IGroupModel
{
    Task InitializeGroupAsync();

    Task TerminateGroupAsync();
}
