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
                Spacing = 4,
                ChildAlignment = Alignment.MiddleLeft,
                FillsAcross = false,
            }).Object;
            for (var k = 0; k < conditions.Length; k++)
            {
                AchievementMark.Add(row, k == i);
            }

            row.AddChild("Text", new RectTransform(), new Text { Content = "  " + conditions[i], MostLines = 2 });
        }
    }
}
