using PvCommon;
using PvCommon.UI.Controls;

namespace Pelvane.Gloamvale.Views;

/// <summary>A heading of a document.</summary>
public sealed class DocumentItemHeaderContent : CommonView, IDataContextType
{
    private readonly Text _text = new() { FontSize = 32, IsBold = true, Color = Palette.Gold };

    private DocumentItemHeaderContent() => Show(() => ((DocumentItemHeaderContentModel)DataContext!).HeaderText, SetHeaderText);

    public static Template Template { get; } = Template.For(nameof(DocumentItemHeaderContent), static () =>
    {
        var content = new DocumentItemHeaderContent();
        var row = new QuarnObject(nameof(DocumentItemHeaderContent), new RectTransform());
        row.AddComponent(new VerticalLayoutGroup());
        row.AddChild("Text", new RectTransform(), content._text);
        return row.AddComponent(content);
    });

    public Type DataContextType => typeof(DocumentItemHeaderContentModel);

    public void SetHeaderText(string text) => _text.Content = text;
}
