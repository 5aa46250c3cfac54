namespace Pelvane.Gloamvale.UI;

/// <summary>A row for each mark: all marks with that one lit, what it takes, and a tick once it is earned.</summary>
internal static class AchievementLegend
{
    public static void Show(ColumnFrame frame, DungeonAchievementReport report, params string[] extraConditions)
    {
        string[] conditions =
        [
            .. report.BasicAchievementTypes.Concat(report.AdditionalAchievementTypes).Select(type => type.Format(report.DungeonType)),
            .. extraConditions,
        ];
        bool[] earned = [.. report.Achievements];
        for (var i = 0; i < conditions.Length; i++)
        {
            var isEarned = earned.ElementAtOrDefault(i);
            var row = frame.Body.AddLine("Condition");
            var marks = row.AddChild("Marks", new RectTransform(), new HorizontalLayoutGroup()).Object;
            for (var k = 0; k < conditions.Length; k++)
            {
                AchievementMark.Add(marks, k == i);
            }

            row.AddWide("Text", new Text { Content = conditions[i], Color = isEarned ? Palette.Text : Palette.Muted, AvoidsStubs = true });
            row.AddIcon("Images/UI/icon_check", 44).Object.ActiveSelf = isEarned;
        }
    }
}
