using PvCommon.UI.Frames;
using Quarn;

namespace Pelvane.Gloamvale.UI;

/// <summary>A row for each mark: all marks with that one lit, and what it takes.</summary>
internal static class AchievementLegend
{
    public static void Show(ColumnFrame frame, DungeonAchievementReport report, params string[] extraConditions)
    {
        string[] conditions =
        [
            .. report.BasicAchievementTypes.Concat(report.AdditionalAchievementTypes).Select(type => type.Format(report.DungeonType)),
            .. extraConditions,
        ];
        for (var i = 0; i < conditions.Length; i++)
        {
            var row = frame.Body.AddChild("Condition", new RectTransform(), new HorizontalLayoutGroup
            {
                Spacing = 16,
                ChildAlignment = Alignment.MiddleLeft,
                FillsAcross = false,
            }).Object;
            var marks = row.AddChild("Marks", new RectTransform(), new HorizontalLayoutGroup()).Object;
            for (var k = 0; k < conditions.Length; k++)
            {
                AchievementMark.Add(marks, k == i);
            }

            row.AddChild("Text", new RectTransform(), new Text { Content = conditions[i] });
        }
    }
}
