using PvCommon;
using PvCommon.UI.Controls;

namespace Pelvane.Gloamvale.Pages.Home;

public sealed class CreditTitleContent : CommonView, IDataContextType
{
    private CreditTitleContent(QuarnObject section)
    {
        var layout = section.AddComponent(new VerticalLayoutGroup { Spacing = 12 });
        var outline = new Outline(Palette.Outline, 3);
        var title = section.AddChild("Title", new RectTransform(), new Text { Color = Palette.Gold, Alignment = Alignment.UpperCenter, Outline = outline });
        var list = section.AddChild("List", new RectTransform(), new Text { FontSize = 40, IsBold = true, Alignment = Alignment.UpperCenter, Outline = outline });
        Show(() => Model.Title, title);
        Show(() => string.Join('\n', Model.List), list);
        Show(() => Model.Padding, padding => layout.Padding = new Edges(0, 0, padding, 0));
    }

    public static Template Template { get; } = Template.For(nameof(CreditTitleContent), static () =>
    {
        var section = new QuarnObject(nameof(CreditTitleContent), new RectTransform());
        return section.AddComponent(new CreditTitleContent(section));
    });

    public Type DataContextType => typeof(CreditTitleContentModel);

    private CreditTitleContentModel Model => (CreditTitleContentModel)DataContext!;
}
