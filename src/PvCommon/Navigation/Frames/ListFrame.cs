using PvCommon.UI.Controls;
using Quarn;

namespace PvCommon.UI.Frames;

/// <summary>A list of rows that takes the height that is there. Its data context is the list of their models.</summary>
public sealed class ListFrame : ScrollFrame
{
    private const float LeastRows = 3;
    private const float Spacing = 8;

    internal ListFrame(QuarnObject parent, IReadOnlyList<Template> rows)
        : base(parent, "List", new VerticalLayoutGroup { Spacing = Spacing }, LeastRows * (RowFrame.Height + Spacing), true)
    {
        View = Content.AddComponent(new SortedSelector { ContentPrefab = rows.Count == 1 ? rows[0] : null, ContentPrefabs = rows.Count == 1 ? [] : rows });
        Placeholder = ScrollView.Object.AddChild("Placeholder", RectTransform.Fill(), new Text
        {
            Color = Palette.Muted,
            Alignment = Alignment.MiddleCenter,
            ReceivesPointer = false,
        });
        Placeholder.Object.AddComponent(new LayoutElement { IgnoreLayout = true });
    }

    public Selector View { get; }

    /// <summary>Stands in the middle of the list; usually empty while there are rows.</summary>
    public Text Placeholder { get; }
}
