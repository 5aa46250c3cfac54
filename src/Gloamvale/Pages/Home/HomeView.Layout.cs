/*
 * Builds the village screen in code, once, in the constructor, and keeps the controls that the
 * rest of HomeView fills or listens to. Round buttons hang from the upper edge and a row of tiles
 * stands on the lower one, both placed by index from the constants below. Clear areas over the
 * picture are then tied to the tiles, so these must exist first. No button has an action yet, and
 * portraits, amounts and marks stay without their real values until SetBinding and the setters
 * run.
 */
using System.Numerics;

namespace Pelvane.Gloamvale.Pages.Home;

/// <content>Everything stands in the sky or below the island, so that no button covers the village.</content>
public sealed partial class HomeView
{
    /// <summary>
    /// Distance of the outermost controls from the screen's edges; the tiles and the round buttons
    /// both start their reckoning from it.
    /// </summary>
    private const float Margin = 16;
    private const float RoundSize = 84;
    private const float MainTileWidth = 168;
    private const float TileWidth = 120;
    /// <summary>
    /// Also the gap between the large first tile and the second one, as AddTile's formula shows.
    /// </summary>
    private const float TileSpacing = 10;

    private readonly VillageView _village = new();
    private readonly HomePageCharacter _character;
    private readonly CommonButton _characterChangeButton;
    private readonly Image _characterImage;
    private readonly Text _goldValueText;
    private readonly Text _medalValueText;
    private readonly CommonButton _medalButton;
    private readonly CanvasGroup _medalBadgeGroup;
    private readonly CommonButton _optionButton;
    private readonly CommonButton _fairyButton;
    private readonly Image _fairyBreadIconImage;
    private readonly Image _fairyTipsIconImage;
    private readonly CommonButton _trophyButton;
    private readonly QuarnObject _trophyLock;
    private readonly CanvasGroup _trophyBadgeGroup;
    private readonly CommonButton _ranchButton;
    private readonly CanvasGroup _ranchBadgeGroup;
    private readonly CommonButton _boostButton;
    private readonly Shine _boostShine;
    private readonly CommonButton _dungeonButton;
    private readonly CanvasGroup _dungeonBadgeGroup;
    private readonly CommonButton _itemButton;
    private readonly CommonButton _expeditionButton;
    private readonly QuarnObject _expeditionTimeGroup;
    private readonly Text _expeditionTimeText;
    private readonly CommonButton _shopButton;
    private readonly CanvasGroup _shopBadgeGroup;
    private readonly CommonButton _rankingButton;

    private HomeView(QuarnObject view)
    {
        view.AddComponent(Controls);
        view.AddComponent(_village);

        // It fills the view, so that between two windows an arrow meets the locked village, and waits for the second one.
        var places = view.AddChild("Places", RectTransform.Fill(), new Image { Color = Color.Clear }).Object;
        _character = HomePageCharacter.Create(view);
        // A dark fade behind the tile row. It doesn't receive the pointer, so presses still reach
        // the picture.
        view.AddChild("Shade", RectTransform.At(Alignment.LowerCenter, Screen.ReferenceSize.X, 190), new Image
        {
            Gradient = new Gradient(Palette.Ink.WithAlpha(0), Palette.Ink.WithAlpha(0.92f)),
            ReceivesPointer = false,
        });

        // Made without an icon: its image is fetched two lines on and gets the portrait of the
        // selected character in SetBinding and after each change.
        _characterChangeButton = RoundButton.Add(view, "Character", RectTransform.At(Alignment.UpperLeft, 116, 116, Margin, -Margin), icon: null);
        _characterChangeButton.Object.GetComponent<Panel>()!.LineColor = Palette.Gold;
        _characterImage = _characterChangeButton.Object.GetComponentInChildren<Image>()!;
        // Starts at 146 because the portrait button ends at 16 + 116 = 132, which leaves a gap of
        // 14.
        var purse = view.AddChild("Purse", RectTransform.At(Alignment.UpperLeft, 470, 72, 146, -Margin), new HorizontalLayoutGroup { Spacing = 16 }).Object;
        _goldValueText = AddAmount(AddPill(purse, "Gold"), "icon_gold", TermDefinition.HomePage.Gold);
        // Only the medal pill is made a button; the gold pill just shows its amount.
        _medalButton = MakeButton(AddPill(purse, "Medals"));
        _medalValueText = AddAmount(_medalButton.Object, "icon_medal", TermDefinition.Common.Medal);
        _medalBadgeGroup = AddBadge(_medalButton);
        // Moves this badge from AddBadge's offset of 6 to 18, further out over the pill's rounded
        // end.
        _medalBadgeGroup.Object.RectTransform.AnchoredPosition += new Vector2(12, 0);
        _optionButton = RoundButton.Add(view, "Options", RectTransform.At(Alignment.UpperRight, 76, 76, -Margin, -Margin), "icon_settings");

        // The index counts from the right, so index 3 is the leftmost of the four. HomeView's ring
        // of buttons relies on this order from left to right: fairy, trophy, ranch.
        _fairyButton = AddErrand(view, 3, TermDefinition.HomePage.Fairy, "icon_fairy");
        _fairyBreadIconImage = AddIcon(_fairyButton.Object, RectTransform.At(Alignment.UpperRight, 52, 52, 18, 14), "icon_satiety");
        _fairyBreadIconImage.Object.AddComponent(new Pulse());
        _fairyBreadIconImage.Object.AddComponent(new Badge());
        // Shares the corner with the bread icon. SetCanAcquisitionBread makes one of the two
        // clear, so they aren't seen together.
        _fairyTipsIconImage = AddIcon(_fairyButton.Object, RectTransform.At(Alignment.UpperRight, 34, 34, 8, 6), "icon_help");
        _trophyButton = AddErrand(view, 2, TermDefinition.ImageDialog.TitleTrophy, "icon_trophy");
        // The tint of the trophy while it is locked; ShowTrophy in SetBinding switches the button
        // between the two states.
        _trophyButton.UIButton.Colors = ColorBlock.Default with { Disabled = new Color(0.55f, 0.55f, 0.7f, 0.85f) };
        _trophyLock = AddIcon(_trophyButton.Object, RectTransform.At(Alignment.LowerRight, 48, 48, 10, -4), "icon_lock").Object;
        // Together with the next line this leaves the lock out of the button's tinting, so that it
        // stays bright on the dimmed trophy.
        _trophyButton.UIButton.TargetGraphicType = TargetGraphicType.ExcludeTarget;
        _trophyButton.UIButton.TargetGraphics = [_trophyLock.GetComponent<Image>()!];
        _trophyBadgeGroup = AddBadge(_trophyButton);
        _ranchButton = AddErrand(view, 1, TermDefinition.HomePage.Ranch, "icon_ranch");
        _ranchBadgeGroup = AddBadge(_ranchButton);
        _boostButton = AddErrand(view, 0, TermDefinition.HomePage.Boost, "icon_boost");
        // The glow behind the button, switched on and off by SetIsBoosting.
        _boostShine = Shine.AddBehind(_boostButton.Object);
        _boostShine.Transform.LocalScale = new Vector3(0.46f);

        _dungeonButton = AddTile(view, 0, TermDefinition.HomePage.Dungeon, "icon_dungeon");
        _dungeonBadgeGroup = AddBadge(_dungeonButton);
        _itemButton = AddTile(view, 1, TermDefinition.HomePage.Baggages, "icon_item");
        _expeditionButton = AddTile(view, 2, TermDefinition.HomePage.Expedition, "icon_expedition");
        _shopButton = AddTile(view, 3, TermDefinition.HomePage.Shop, "icon_shop");
        _shopBadgeGroup = AddBadge(_shopButton);
        _rankingButton = AddTile(view, 4, TermDefinition.MemoriesDialog.Title, "icon_records");
        _expeditionTimeText = AddTag(_expeditionButton);
        // The parent of the text is the golden tag itself, so hiding this group hides the tag
        // along with its text.
        _expeditionTimeGroup = _expeditionTimeText.Object.Parent!;

        // These come last because AddPlace reads the button of a finished tile. A tile that moves
        // needs no change here, but a change to the picture does, since the areas are fixed
        // numbers.
        AddPlace(places, "Gate", new Rect(190, 10, 170, 210), _dungeonButton);
        AddPlace(places, "House", new Rect(-70, 65, 255, 220), _itemButton);
        AddPlace(places, "Balloon", new Rect(-275, -390, 130, 200), _expeditionButton);
        AddPlace(places, "Stall", new Rect(155, -365, 180, 165), _shopButton);
        AddPlace(places, "Monument", new Rect(-245, 18, 90, 140), _rankingButton);
    }

    /// <summary>
    /// The object is made first and handed to the constructor, which hangs the controls on it; only
    /// then does the view itself become its component.
    /// </summary>
    public static HomeView Create(QuarnObject page)
    {
        var view = new QuarnObject("HomeView", RectTransform.Fill(), page);
        return view.AddComponent(new HomeView(view));
    }

    /// <summary>The view moves the selection itself, along its ring of buttons.</summary>
    private static CommonButton MakeButton(QuarnObject panel)
    {
        panel.AddComponent(new Button { TintsWhole = true, IsNavigable = false });
        return panel.AddComponent(new CommonButton());
    }

    /// <summary>
    /// Icons don't receive the pointer, so a press on one lands on the button beneath. The name is
    /// a file under Images/UI, without the path.
    /// </summary>
    private static Image AddIcon(QuarnObject parent, RectTransform place, string name) => parent.AddChild("Icon", place, new Image
    {
        Sprite = AssetBundleAssetLoader.Load<Sprite>($"Images/UI/{name}"),
        PreservesAspect = true,
        ReceivesPointer = false,
    });

    /// <summary>A round button in the sky; the index counts from the right edge.</summary>
    private static CommonButton AddErrand(QuarnObject view, int index, string label, string icon)
    {
        // From one button to the next: 84 of width and 26 of gap. Index 0 therefore stands 16 + 10
        // = 26 from the right edge, and index 3 stands 26 + 330 = 356 from it.
        const float Step = 110;
        return RoundButton.Add(view, label, RectTransform.At(Alignment.UpperRight, RoundSize, RoundSize, -(Margin + 10 + index * Step), -122), icon, label);
    }

    /// <summary>A button of the lower row. The first one is larger, and golden.</summary>
    private static CommonButton AddTile(QuarnObject view, int index, string label, string icon)
    {
        var isMain = index == 0;
        // The first tile ends at 16 + 168 = 184. The formula for the others counts from there and
        // takes one TileWidth back, as their index starts at 1: tile 1 stands at 184 + 130 - 120 =
        // 194, and tile 4 at 584.
        var place = isMain
            ? RectTransform.At(Alignment.LowerLeft, MainTileWidth, 156, Margin, 22)
            : RectTransform.At(Alignment.LowerLeft, TileWidth, 118, Margin + MainTileWidth + index * (TileWidth + TileSpacing) - TileWidth, 22);
        var tile = view.AddChild(label, place, new Panel
        {
            Color = isMain ? Palette.Gold : Palette.Raised,
            Gradient = new Gradient(new Color(1.15f, 1.15f, 1.15f), new Color(0.92f, 0.92f, 0.92f)),
            LineColor = isMain ? Palette.Outline : Palette.Line,
            LineWidth = 3,
            Radius = 18,
            Shadow = new Shadow(Palette.Outline, new Vector2(0, -5)),
        }).Object;
        var size = isMain ? 104 : 74;
        AddIcon(tile, RectTransform.At(Alignment.UpperCenter, size, size, 0, -6), icon);
        // The label is narrower than its tile, 168 - 28 = 140 on the first and 120 - 16 = 104 on
        // the others, which keeps the text off the rounded edges.
        var text = RoundButton.AddLabel(tile, RectTransform.At(Alignment.LowerCenter, place.SizeDelta.X - (isMain ? 28 : 16), isMain ? 44 : 34, 0, 6), label);
        (text.FontSize, text.Color, text.Outline) = isMain ? (30, Palette.Outline, null) : (20, Palette.Text, text.Outline);
        return MakeButton(tile);
    }

    /// <summary>Lets a part of the picture, measured from its middle, light and press a tile.</summary>
    private static void AddPlace(QuarnObject places, string name, Rect area, CommonButton tile)
    {
        // The rectangle gives a corner and a size, while the anchor wants the centre: the Gate's
        // (190, 10, 170, 210) becomes a box of 170 by 210 around (275, 115).
        var place = RectTransform.At(Alignment.MiddleCenter, area.Width, area.Height, area.Center.X, area.Center.Y);
        // The clear image gives the area a surface for the pointer without showing anything. The
        // button tints the tile's graphic in place of its own, so pointing at the picture lights
        // the tile.
        var button = places.AddChild(name, place, new Image { Color = Color.Clear }).Object
            .AddComponent(new Button { IsNavigable = false, TargetGraphic = tile.UIButton.TargetGraphic });
        // Submits the tile instead of running a flow of its own, so whatever SetBinding ties to
        // the tile, the cursor's move included, holds for the picture too.
        button.Clicked += tile.UIButton.OnSubmit;
    }

    /// <summary>
    /// Returns the empty pill, so that the caller can fill it and also turn it into a button.
    /// </summary>
    private static QuarnObject AddPill(QuarnObject purse, string name)
    {
        var pill = purse.AddChild(name, new RectTransform(), new Panel { Color = Palette.Ink.WithAlpha(0.88f), LineWidth = 3, Radius = 36 }).Object;
        pill.AddComponent(new HorizontalLayoutGroup { Padding = new Edges(14, 26, 0, 0), Spacing = 8, ChildAlignment = Alignment.MiddleLeft, FillsAcross = false });
        return pill;
    }

    /// <summary>
    /// Fills a pill with an icon and a caption above the amount. Only the amount is returned, as
    /// the caption doesn't change afterwards.
    /// </summary>
    private static Text AddAmount(QuarnObject pill, string icon, string caption)
    {
        pill.AddIcon($"Images/UI/{icon}", 58);
        var texts = pill.AddChild("Texts", new RectTransform(), new VerticalLayoutGroup { Spacing = -8 }).Object;
        texts.AddChild("Caption", new RectTransform(), new Text { Content = caption, FontSize = 17, Color = Palette.Muted, Wraps = false });
        return texts.AddChild("Amount", new RectTransform(), new Text { IsBold = true, MostLines = 1 });
    }

    /// <summary>
    /// The badge starts invisible, and the returned group is its switch: the setters in HomeView
    /// set Alpha to 1 or 0. It doesn't block the pointer, so neither state gets in the way of a
    /// press on the button.
    /// </summary>
    private static CanvasGroup AddBadge(CommonButton button)
    {
        var badge = button.Object.AddChild("Badge", RectTransform.At(Alignment.UpperRight, 36, 36, 6, 10), new Panel
        {
            Color = Palette.Red,
            LineColor = Palette.Text,
            LineWidth = 3,
            Radius = 18,
        }).Object;
        RoundButton.AddLabel(badge, RectTransform.Fill(), "!").Outline = null;
        // The medal pill lays out its children in a row; without this the badge would take a place
        // in that row instead of staying in the corner.
        badge.AddComponent(new LayoutElement { IgnoreLayout = true });
        badge.AddComponent(new Pulse());
        badge.AddComponent(new Badge());
        return badge.AddComponent(new CanvasGroup { Alpha = 0, BlocksPointer = false });
    }

    /// <summary>A short text on a golden tag over a button's upper edge.</summary>
    private static Text AddTag(CommonButton button)
    {
        // Twice a tile's width, 240, and centred, so a long text may reach evenly beyond both
        // sides of the tile.
        var row = button.Object.AddChild("Time", RectTransform.At(Alignment.UpperCenter, 2 * TileWidth, 32, 0, 22), new HorizontalLayoutGroup
        {
            ChildAlignment = Alignment.MiddleCenter,
        }).Object;
        row.AddComponent(new Badge());
        var tag = row.AddChild("Tag", new RectTransform(), new Panel { Color = Palette.Gold, LineColor = Palette.Outline, Radius = 10 }).Object;
        tag.AddComponent(new HorizontalLayoutGroup { Padding = new Edges(10, 10, 0, 0) });
        return tag.AddChild("Text", new RectTransform(), new Text { FontSize = 20, IsBold = true, Color = Palette.Outline, Alignment = Alignment.MiddleCenter, Wraps = false });
    }
}
