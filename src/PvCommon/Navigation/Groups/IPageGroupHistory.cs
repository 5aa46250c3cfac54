namespace TaskNavigation.GroupNavigation;

/// <summary>A group that the player can go back to.</summary>
public interface IPageGroupHistory
{
    string Key { get; }

    /// <summary>The group's states when it was left, the last one on top.</summary>
    IReadOnlyList<int> StateStack { get; }
}
