namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>A dungeon's trophies: dark, golden, or in rainbow colours when there is nothing left to do.</summary>
internal sealed class ClearedIcons
{
    private const int MostIcons = 4;

    private readonly AchievementMark[] _marks;

    /// <summary>Adds the trophies to a layout.</summary>
    public ClearedIcons(QuarnObject parent, float size)
    {
        var line = parent.AddLine("Trophies", spacing: 0, Alignment.MiddleCenter);
        _marks = [.. Enumerable.Range(0, MostIcons).Select(_ => AchievementMark.Add(line, size: size))];
    }

    public void Show(DungeonAchievementReport report)
    {
        bool[] achievements = [.. report.Achievements];
        foreach (var (index, mark) in _marks.Index())
        {
            mark.Object.ActiveSelf = index < achievements.Length;
            mark.Set(achievements.ElementAtOrDefault(index), report.IsRainbow);
        }
    }
}
