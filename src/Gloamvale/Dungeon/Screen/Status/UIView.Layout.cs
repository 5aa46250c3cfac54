using Pelvane.Gloamvale;
using Quarn;

namespace InGame;

public sealed partial class UIView(KeyPad keyPad)
{
    private const float Height = 166;
    private const float PortraitSize = 92;
    private const float GaugesLeft = 126;
    private const float GaugeWidth = 166;
    private const float ValuesLeft = 340;
    private const float IconSize = 30;

    private readonly KeyPad _keyPad = keyPad;
    private readonly Image _menuIcon = new() { PreservesAspect = true, ReceivesPointer = false };
    private readonly Text _level = Create(24, Palette.Outline, Alignment.MiddleCenter, hasOutline: false);
    private readonly Text _hpValue = Create(24, Color.White, Alignment.MiddleLeft);
    private readonly Text _satiety = Create(24, Color.White, Alignment.MiddleLeft);
    private readonly Text _floor = Create(40, Palette.Text, Alignment.MiddleCenter);
    private readonly Text _gold = Create(26, Palette.Text, Alignment.MiddleLeft);
    private readonly Text _timeValue = Create(26, Palette.Gold, Alignment.MiddleLeft);
    private readonly Text _replayLabel = Create(24, Palette.Text, Alignment.MiddleCenter, hasOutline: false);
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
        Object.AddComponent(new Image
        {
            Color = Palette.Ink,
            Gradient = new Gradient(Color.White, Color.White.WithAlpha(0)),
            ReceivesPointer = false,
        });
        AddPortrait();
        AddIcon("icon_hp", GaugesLeft, 20);
        _hp = Gauge.Create(Object, RectTransform.At(Alignment.UpperLeft, GaugeWidth, 26, GaugesLeft + 38, -22), Palette.Green);
        Object.AddChild("Hp", RectTransform.At(Alignment.UpperLeft, 100, 30, ValuesLeft, -20), _hpValue);
        AddIcon("icon_satiety", GaugesLeft, 58);
        _satietyGauge = Gauge.Create(Object, RectTransform.At(Alignment.UpperLeft, GaugeWidth, 20, GaugesLeft + 38, -63), Palette.Gold);
        Object.AddChild("Satiety", RectTransform.At(Alignment.UpperLeft, 100, 30, ValuesLeft, -58), _satiety);
        _exp = Gauge.Create(Object, RectTransform.At(Alignment.UpperLeft, 298, 10, GaugesLeft, -98), Palette.Blue);

        Object.AddChild("Floor", RectTransform.At(Alignment.UpperLeft, PortraitSize, 48, 18, -114), _floor);
        AddCounter("Gold", "icon_gold", GaugesLeft, _gold);
        _time = AddCounter("Time", "icon_time", GaugesLeft + 164, _timeValue);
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

    private static QuarnObject AddBadge(QuarnObject parent, string name, RectTransform place, Color color, Text text)
    {
        var panel = new Panel { Color = color, LineColor = Palette.Outline, LineWidth = 3, Radius = 10, ReceivesPointer = false };
        var badge = parent.AddChild(name, place, panel).Object;
        badge.AddChild("Value", RectTransform.Fill(), text);
        return badge;
    }

    private void AddIcon(string name, float left, float top) =>
        Object.AddChild(name, RectTransform.At(Alignment.UpperLeft, IconSize, IconSize, left, -top), CreateIcon(name));

    private QuarnObject AddCounter(string name, string icon, float left, Text value)
    {
        var counter = new QuarnObject(name, RectTransform.At(Alignment.UpperLeft, 150, 36, left, -121), Object);
        counter.AddChild("Icon", RectTransform.At(Alignment.MiddleLeft, IconSize, IconSize), CreateIcon(icon));
        counter.AddChild("Value", RectTransform.Fill(new Edges(IconSize + 8, 0, 0, 0)), value);
        return counter;
    }

    /// <summary>Tells why the buttons don't answer. It stands where the time does, which a replay doesn't show.</summary>
    private void AddReplayMark()
    {
        _replay = AddBadge(Object, "Replay", RectTransform.At(Alignment.UpperLeft, 134, 38, GaugesLeft + 164, -120), Palette.Red, _replayLabel);
        _replay.ActiveSelf = false;
    }

    private void AddPortrait()
    {
        var portrait = Object.AddChild("Portrait", RectTransform.At(Alignment.UpperLeft, PortraitSize, PortraitSize, 18, -16), new Panel
        {
            Color = Palette.Panel,
            LineColor = Palette.Gold,
            LineWidth = 3,
            Radius = PortraitSize / 2,
            ReceivesPointer = false,
        }).Object;
        portrait.AddChild("Face", RectTransform.Fill(new Edges(6)), _menuIcon);
        AddBadge(portrait, "Level", RectTransform.At(Alignment.LowerRight, 44, 34, 6, -4), Palette.Gold, _level);
        _boost = portrait.AddChild("Boost", RectTransform.At(Alignment.UpperRight, IconSize, IconSize, 8, 4), CreateIcon("icon_up"));
        _boost.Object.ActiveSelf = false;
    }
}
