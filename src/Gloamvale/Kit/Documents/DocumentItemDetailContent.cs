using PvCommon;
using PvCommon.UI.Controls;

namespace Pelvane.Gloamvale.Views;

/// <summary>A paragraph of a document.</summary>
public sealed class DocumentItemDetailContent : CommonView, IDataContextType
{
    private readonly Text _text = new() { LineSpacing = 1.1f, AvoidsStubs = true };

    private DocumentItemDetailContent() => Show(() => ((DocumentItemDetailContentModel)DataContext!).DetailText, SetDetailText);

    public static Template Template { get; } = Template.For(nameof(DocumentItemDetailContent), static () =>
    {
        var content = new DocumentItemDetailContent();
        var row = new QuarnObject(nameof(DocumentItemDetailContent), new RectTransform());
        row.AddComponent(new VerticalLayoutGroup { Padding = new Edges(0, 0, 0, 20) });
        row.AddChild("Text", new RectTransform(), content._text);
        return row.AddComponent(content);
    });

    public Type DataContextType => typeof(DocumentItemDetailContentModel);

    public void SetDetailText(string text) => _text.Content = text;
}
