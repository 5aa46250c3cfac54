using PvCommon.UI.Controls;

namespace Pelvane.Gloamvale.Pages.Dungeon;

/// <summary>A message above a thin line.</summary>
public sealed class DungeonMessageHistoryContent : CommonView
{
    private DungeonMessageHistoryContent(Text text) => Show(() => ((DungeonMessageHistoryContentModel)DataContext!).Message, text);

    public static Template Template { get; } = Template.For(nameof(DungeonMessageHistoryContent), static () =>
    {
        var row = new QuarnObject(nameof(DungeonMessageHistoryContent), new RectTransform());
        row.AddComponent(new VerticalLayoutGroup { Padding = new Edges(8, 8, 6, 14) });
        row.AddChild("Line", RectTransform.Row(0, 2), new Image { Color = Palette.Raised, ReceivesPointer = false }).Object.AddComponent(new LayoutElement { IgnoreLayout = true });
        var text = row.AddChild("Text", new RectTransform(), new Text { FontSize = 26, AvoidsStubs = true, ReceivesPointer = false });
        return row.AddComponent(new DungeonMessageHistoryContent(text));
    });
}
