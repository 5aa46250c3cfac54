/*
 * Builds the status strip of the page: background, portrait with level badge, gauges, counters and
 * the replay mark. Create hands the view to AddChild, and AwakeInternal then lays out the tree
 * through the Add helpers. The texts exist from construction, while the gauges and the objects
 * that get switched on and off are only set in AwakeInternal, so it has to run before Init or the
 * Show methods touch them. Positions count from the upper left corner, with downward offsets
 * negative.
 */
namespace InGame;

public sealed partial class UIView(KeyPad keyPad)
{
    /// <summary>Leaves the fourth row above the hero free.</summary>
    public const float Height = 76;

    private const float EdgeHeight = 20;
    private const float PortraitSize = 64;
    /// <summary>
    /// The portrait ends at 10 + 64 = 74, which leaves a gap of 12 before the gauges.
    /// </summary>
    private const float GaugesLeft = 86;
    private const float GaugeWidth = 200;
    /// <summary>
    /// The bars start at 86 + 28 + 4 = 118 and end at 318, so the values stand 12 further right. A
    /// change of GaugesLeft, IconSize or GaugeWidth has to move this too.
    /// </summary>
    private const float ValuesLeft = 330;
    private const float IconSize = 28;

    private readonly KeyPad _keyPad = keyPad;
    private readonly Image _menuIcon = new() { PreservesAspect = true, ReceivesPointer = false };
    private readonly Text _level = Create(20, Palette.Outline, Alignment.MiddleCenter, hasOutline: false);
    private readonly Text _hpValue = Create(22, Color.White, Alignment.MiddleCenter);
    private readonly Text _satiety = Create(20, Color.White, Alignment.MiddleCenter);
    private readonly Text _floor = Create(34, Palette.Text, Alignment.MiddleLeft);
    private readonly Text _gold = Create(22, Palette.Text, Alignment.MiddleLeft);
    private readonly Text _timeValue = Create(26, Palette.Gold, Alignment.MiddleLeft);
    private readonly Text _replayLabel = Create(24, Palette.Text, Alignment.MiddleCenter, hasOutline: false);
    /// <summary>
    /// Null until AwakeInternal has run, like the five fields below.
    /// </summary>
    private Gauge _hp = null!;
    private Gauge _satietyGauge = null!;
    private Gauge _exp = null!;
    private Image _boost = null!;
    private QuarnObject _time = null!;
    private QuarnObject _replay = null!;

    /// <param name="parent">The page.</param>
    /// <param name="keyPad">Carries the counts of what is in the bag.</param>
    public static UIView Create(QuarnObject parent, KeyPad keyPad) =>
        parent.AddChild("Status", RectTransform.Row(0, Height), new UIView(keyPad));

    protected override void AwakeInternal()
    {
        base.AwakeInternal();
        Object.AddChild("Back", RectTransform.Fill(), new Image { Color = Palette.Ink.WithAlpha(0.94f), ReceivesPointer = false });
        // Hangs below the strip proper, from 76 to 96. Both gradient colours are white and differ
        // only in alpha, so the ink fades out without changing its hue.
        Object.AddChild("Edge", RectTransform.Row(Height, EdgeHeight), new Image
        {
            Color = Palette.Ink.WithAlpha(0.94f),
            Gradient = new Gradient(Color.White, Color.White.WithAlpha(0)),
            ReceivesPointer = false,
        });
        AddPortrait();
        _hp = AddGauge("icon_hp", 6, 28, Palette.Green, _hpValue);
        _satietyGauge = AddGauge("icon_satiety", 38, 24, Palette.Gold, _satiety);
        // The width of 232 spans icon, gap and bar, so it ends at 318 like the gauges above. From
        // 67 it reaches down to 75, just inside Height.
        _exp = Gauge.Create(Object, RectTransform.At(Alignment.UpperLeft, GaugeWidth + IconSize + 4, 8, GaugesLeft, -67), Palette.Blue);

        Object.AddChild("Floor", RectTransform.At(Alignment.UpperLeft, 100, 40, ValuesLeft, -2), _floor);
        AddCounter("Gold", "icon_gold", RectTransform.At(Alignment.UpperLeft, 110, 30, ValuesLeft, -42), _gold);
        // Starts at 84, below the strip's 76. It stays hidden until Init finds a time attack that
        // isn't a replay.
        _time = AddCounter("Time", "icon_time", RectTransform.At(Alignment.UpperLeft, 150, 34, 10, -84), _timeValue);
        _time.ActiveSelf = false;
        AddReplayMark();
    }

    private static Text Create(int fontSize, Color color, Alignment alignment, bool hasOutline = true) => new()
    {
        FontSize = fontSize,
        IsBold = true,
        Wraps = false,
        Color = color,
        Alignment = alignment,
        Outline = hasOutline ? new Outline(Palette.Outline, 3) : null,
        ReceivesPointer = false,
    };

    private static Image CreateIcon(string name) =>
        new() { Sprite = AssetBundleAssetLoader.Load<Sprite>($"Images/UI/{name}"), PreservesAspect = true, ReceivesPointer = false };

    /// <summary>
    /// Returns the badge's object, so that a caller can hide panel and text together.
    /// </summary>
    private static QuarnObject AddBadge(QuarnObject parent, string name, RectTransform place, Color color, Text text)
    {
        var panel = new Panel { Color = color, LineColor = Palette.Outline, LineWidth = 3, Radius = 10, ReceivesPointer = false };
        var badge = parent.AddChild(name, place, panel).Object;
        badge.AddChild("Value", RectTransform.Fill(), text);
        return badge;
    }

    /// <summary>A bar with its icon before it and its value on it.</summary>
    private Gauge AddGauge(string icon, float top, float height, Color color, Text value)
    {
        // Centres the icon on the bar, whatever the bar's height. For top 38 and height 24 the
        // offset is -38 + 2 = -36, so the icon spans 36 to 64 and the bar 38 to 62, both around
        // 50.
        Object.AddChild(icon, RectTransform.At(Alignment.UpperLeft, IconSize, IconSize, GaugesLeft, -top - (height - IconSize) / 2), CreateIcon(icon));
        var place = RectTransform.At(Alignment.UpperLeft, GaugeWidth, height, GaugesLeft + IconSize + 4, -top);
        var gauge = Gauge.Create(Object, place, color);
        gauge.Object.AddChild("Value", RectTransform.Fill(), value);
        return gauge;
    }

    /// <summary>
    /// Icon and text hang under one object, so switching that off hides both. The text is inset by
    /// 28 + 6 = 34 to clear the icon.
    /// </summary>
    private QuarnObject AddCounter(string name, string icon, RectTransform place, Text value)
    {
        var counter = new QuarnObject(name, place, Object);
        counter.AddChild("Icon", RectTransform.At(Alignment.MiddleLeft, IconSize, IconSize), CreateIcon(icon));
        counter.AddChild("Value", RectTransform.Fill(new Edges(IconSize + 6, 0, 0, 0)), value);
        return counter;
    }

    /// <summary>Tells why the buttons don't answer. It stands where the time does, which a replay doesn't show.</summary>
    private void AddReplayMark()
    {
        _replay = AddBadge(Object, "Replay", RectTransform.At(Alignment.UpperLeft, 120, 34, 10, -84), Palette.Red, _replayLabel);
        _replay.ActiveSelf = false;
    }

    private void AddPortrait()
    {
        // A radius of half the size makes the panel a circle.
        var portrait = Object.AddChild("Portrait", RectTransform.At(Alignment.UpperLeft, PortraitSize, PortraitSize, 10, -6), new Panel
        {
            Color = Palette.Panel,
            LineColor = Palette.Gold,
            LineWidth = 3,
            Radius = PortraitSize / 2,
            ReceivesPointer = false,
        }).Object;
        portrait.AddChild("Face", RectTransform.Fill(new Edges(4)), _menuIcon);
        AddBadge(portrait, "Level", RectTransform.At(Alignment.LowerRight, 38, 28, 8, -4), Palette.Gold, _level);
        // Init shows this icon if the player is boosting.
        _boost = portrait.AddChild("Boost", RectTransform.At(Alignment.UpperRight, IconSize, IconSize, 8, 4), CreateIcon("icon_up"));
        _boost.Object.ActiveSelf = false;
    }
}
