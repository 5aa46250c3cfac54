using PvCommon.UI.Controls;

namespace Pelvane.Gloamvale.Views;

/// <summary>Shows headings and texts of any length in a window.</summary>
public static class DocumentExtensions
{
    /// <summary>Adds a list whose data context is what <see cref="ToContentModel"/> makes.</summary>
    public static Selector AddDocument(this ColumnFrame frame)
    {
        var list = frame.AddList(DocumentItemHeaderContent.Template, DocumentItemDetailContent.Template);
        list.IsReadOnly = true;
        return list.View;
    }

    /// <summary>The rows of a document. Its buttons belong to another program and get none.</summary>
    public static object[] ToContentModel(this IEnumerable<DocumentItem> items) =>
    [
        .. items.Select(static object? (item) => item switch
        {
            DocumentItemHeader header => new DocumentItemHeaderContentModel(header.Text),
            DocumentItemText paragraph => new DocumentItemDetailContentModel(paragraph.Text),
            _ => null,
        }).OfType<object>(),
    ];
}
