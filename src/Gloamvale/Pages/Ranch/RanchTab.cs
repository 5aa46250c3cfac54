/*
 * Shows one choice of monsters as a picture over a label and passes a click on to the page. The
 * constructor builds the parts once; Show then compares the model's type with the tab's own and
 * sets colours, outline and picture. Clicks consult the flag that Show leaves behind, so Show must
 * run whenever the page gets a model.
 */
namespace Pelvane.Gloamvale.Pages.Ranch;

/// <summary>The tab of a kind of monsters, with one of them as its picture.</summary>
internal sealed class RanchTab
{
    private const float Height = 124;
    private const float PictureSize = 72;

    private readonly RanchEnemyType _type;
    private readonly Panel _panel;
    private readonly Image _picture;
    private readonly Text _label;
    private bool _isCurrent;

    public RanchTab(QuarnObject row, RanchEnemyType type, Action chosen)
    {
        _type = type;
        _panel = row.AddChild(type.ToString(), new RectTransform(), new Panel { Radius = 14 });
        var tab = _panel.Object;
        tab.AddComponent(new LayoutElement { Width = new LayoutSize(0, 0, 1), Height = new LayoutSize(Height) });
        _picture = tab.AddChild("Picture", RectTransform.At(Alignment.UpperCenter, PictureSize, PictureSize, 0, -10), new Image { PreservesAspect = true });
        // The label begins where the picture ends: 124 - 42 = 82, the same as the picture's offset
        // of 10 plus its size of 72.
        _label = tab.AddChild("Label", RectTransform.Fill(new Edges(5, 5, Height - 42, 8)), new Text
        {
            Content = GetLabel(type),
            FontSize = 19,
            IsBold = true,
            MostLines = 1,
            Alignment = Alignment.MiddleCenter,
        });
        // Kept out of key navigation; the page steps through the tabs with left and right instead.
        tab.AddComponent(new Button { TintsWhole = true, IsNavigable = false });
        Button = tab.AddComponent(new CommonButton());
        Button.Bind(null, () =>
        {
            // Choosing the current tab again would complete the page's change task and end the
            // visit for the same monsters.
            if (!_isCurrent)
            {
                chosen();
            }
        });
    }

    public CommonButton Button { get; }

    public void Show(RanchPageModel model)
    {
        _isCurrent = model.RanchEnemyType == _type;
        _panel.Color = _isCurrent ? Palette.Raised : Palette.Panel;
        _panel.LineColor = _isCurrent ? Palette.Gold : Palette.Line;
        _panel.LineWidth = _isCurrent ? 4 : 2;
        _label.Color = _isCurrent ? Palette.Text : Palette.Muted;
        // The example is taken from all monsters that are not bosses, tamed or not. The favourites
        // have none and get the heart instead.
        if (model.GetExample(_type) is { } monster)
        {
            _picture.SetGalleryThumbnailImage(monster.ImageId);
        }
        else
        {
            _picture.Sprite = AssetBundleAssetLoader.Load<Sprite>("Images/UI/icon_hp");
        }
    }

    private static string GetLabel(RanchEnemyType type) => type switch
    {
        RanchEnemyType.Beast => TermDefinition.EnemyType.Beast,
        RanchEnemyType.DemiHuman => TermDefinition.EnemyType.DemiHuman,
        RanchEnemyType.Inorganic => TermDefinition.EnemyType.Inorganic,
        RanchEnemyType.Slime => TermDefinition.EnemyType.Slime,
        RanchEnemyType.Other => TermDefinition.Common.Other,
        _ => TermDefinition.FavoriteMonstersDialog.Title,
    };
}
