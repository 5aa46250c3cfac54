using System.Numerics;
using Pelvane.Gloamvale;
using Pelvane.Gloamvale.UI;
using Quarn;

namespace InGame;

public sealed partial class KeyPad
{
    private const float DirectionPadSize = 268;
    private const float DirectionButtonSize = 80;
    private const float DirectionButtonReach = 94;
    private const float FadePerSecond = 4;
    private const float UnusedAlpha = 0.45f;

    private readonly List<RectTransform> _mirrored = [];
    private readonly CanvasGroup _group = new();
    private readonly ButtonBase[] _directionButtons = new ButtonBase[Directions];
    private ButtonBase _turnButton = null!;
    private ButtonBase _attackButton = null!;
    private ButtonBase _shootButton = null!;
    private ButtonBase _itemButton = null!;
    private ButtonBase _crystalButton = null!;
    private ButtonBase _menuButton = null!;
    private ButtonBase _mapButton = null!;
    private ButtonBase _searchButton = null!;
    private ButtonBase _stepButton = null!;
    private ButtonBase _aiDashButton = null!;
    private Image _aiDashOn = null!;
    private bool _isMirrored;
    private bool _isUsed = true;

    /// <summary>Shown while dash mode is off, and while it is on.</summary>
    public Image[] DashIcons { get; private set; } = [];

    public CountBadge ItemCount { get; private set; } = null!;

    public CountBadge CrystalCount { get; private set; } = null!;

    public CountBadge ArrowCount { get; private set; } = null!;

    public static KeyPad Create(QuarnObject parent) => parent.AddChild("KeyPad", RectTransform.Fill(), new KeyPad());

    protected override void AwakeInternal()
    {
        base.AwakeInternal();
        Object.AddComponent(_group);
        AddDirections();

        _attackButton = AddRound("Attack", 148, new(-92, 142), "icon_attack", Palette.Red, GamePad.InGameButtonType.InGameAttack);
        _itemButton = AddRound("Items", 100, new(-230, 98), "icon_item", Palette.Panel);
        _crystalButton = AddRound("Crystals", 92, new(-216, 222), "icon_crystal", Palette.Panel);
        _shootButton = AddRound("Shoot", 80, new(-72, 268), "icon_shoot", Palette.Panel);
        ItemCount = AddCount(_itemButton);
        CrystalCount = AddCount(_crystalButton);
        ArrowCount = AddCount(_shootButton);

        _menuButton = AddSide("Menu", 0, "icon_menu");
        _mapButton = AddSide("Map", 1, "icon_map", GamePad.InGameButtonType.InGameMap);
        _searchButton = AddSide("Search", 2, "icon_search");
        _stepButton = AddSide("Step", 3, "icon_step", GamePad.InGameButtonType.InGameStep);
    }

    private static Image CreateIcon(string name) =>
        new() { Sprite = AssetBundleAssetLoader.Load<Sprite>($"Images/UI/{name}"), PreservesAspect = true, ReceivesPointer = false };

    private static CountBadge AddCount(ButtonBase button) =>
        button.Object.AddChild("Count", RectTransform.At(Alignment.UpperRight, 72, 28, 14, 10), new CountBadge());

    private void AddDirections()
    {
        var place = RectTransform.At(Alignment.LowerLeft, DirectionPadSize, DirectionPadSize, 20, 22);
        var pad = Object.AddChild("Directions", place, new Panel
        {
            Color = Palette.Ink.WithAlpha(0.45f),
            LineColor = Palette.Line.WithAlpha(0.7f),
            Radius = DirectionPadSize / 2,
            ReceivesPointer = false,
        }).Object;
        _mirrored.Add(place);
        for (var i = 0; i < Directions; i++)
        {
            var dir = (Dir)i;
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 4);
            var button = AddButton(
                pad,
                dir.ToString(),
                RectTransform.At(Alignment.MiddleCenter, DirectionButtonSize, DirectionButtonSize, sin * DirectionButtonReach, cos * DirectionButtonReach),
                Color.Clear,
                lineWidth: 0);
            var arrow = button.Object.AddChild("Arrow", RectTransform.At(Alignment.MiddleCenter, 48, 48), new Text
            {
                Content = "▲",
                FontSize = dir.IsDiagonal() ? 24 : 38,
                Color = dir.IsDiagonal() ? Palette.Muted : Palette.Text,
                Alignment = Alignment.MiddleCenter,
                ReceivesPointer = false,
            });
            arrow.Transform.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, -i * MathF.PI / 4);
            _directionButtons[i] = button;
        }

        _turnButton = AddButton(pad, "Turn", RectTransform.At(Alignment.MiddleCenter, 84, 84), Palette.Panel);
        _turnButton.ButtonNo = GamePad.InGameButtonType.InGameTurn;
        DashIcons = [AddIcon(_turnButton, "icon_turn", 48), AddIcon(_turnButton, "icon_dash", 48)];
        DashIcons[1].Object.ActiveSelf = false;

        _aiDashButton = AddRound("AutoDash", 76, new(-328, 300), "icon_dash", Palette.Panel);
        _aiDashOn = _aiDashButton.Object.AddChild("On", RectTransform.At(Alignment.UpperRight, 28, 28, 2, 2), CreateIcon("icon_check"));
        _aiDashOn.Object.ActiveSelf = false;
        _aiDashButton.Object.ActiveSelf = false;
    }

    private static Image AddIcon(ButtonBase button, string icon, float size) =>
        button.Object.AddChild("Icon", RectTransform.At(Alignment.MiddleCenter, size, size), CreateIcon(icon));

    private static ButtonBase AddButton(QuarnObject parent, string name, RectTransform place, Color color, float lineWidth = 3)
    {
        var radius = place.SizeDelta.X / 2;
        var panel = parent.AddChild(name, place, new Panel
        {
            Color = color.A > 0 ? color.WithAlpha(0.85f) : color,
            LineColor = Palette.Line,
            LineWidth = lineWidth,
            Radius = radius,
        });
        return panel.Object.AddComponent(new CircleButton { Distance = radius, TargetGraphic = panel });
    }

    /// <param name="name">What it does.</param>
    /// <param name="size">Across the button.</param>
    /// <param name="centre">From the lower right corner of the page.</param>
    /// <param name="icon">The picture's name.</param>
    /// <param name="color">Of the button.</param>
    /// <param name="buttonNo">What holds it down on a gamepad.</param>
    private ButtonBase AddRound(
        string name, float size, Vector2 centre, string icon, Color color, GamePad.InGameButtonType? buttonNo = null)
    {
        var place = RectTransform.At(Alignment.LowerRight, size, size, centre.X + size / 2, centre.Y - size / 2);
        _mirrored.Add(place);
        var button = AddButton(Object, name, place, color);
        button.ButtonNo = buttonNo;
        AddIcon(button, icon, size * 0.6f);
        return button;
    }

    private ButtonBase AddSide(string name, int index, string icon, GamePad.InGameButtonType? buttonNo = null)
    {
        const float size = 72;
        var place = RectTransform.At(Alignment.UpperRight, size, size, -16, -(172 + index * (size + 14)));
        _mirrored.Add(place);
        var button = AddButton(Object, name, place, Palette.Panel);
        button.ButtonNo = buttonNo;
        AddIcon(button, icon, size * 0.58f);
        return button;
    }

    private void Mirror(bool isLeftHanded)
    {
        if (isLeftHanded == _isMirrored)
        {
            return;
        }

        _isMirrored = isLeftHanded;
        foreach (var place in _mirrored)
        {
            place.AnchorMin = place.AnchorMax = place.AnchorMax with { X = 1 - place.AnchorMax.X };
            place.Pivot = place.Pivot with { X = 1 - place.Pivot.X };
            place.AnchoredPosition *= new Vector2(-1, 1);
        }
    }

    // Who plays with keys or a gamepad sees the floor through the pad.
    private void FadeWhileUnused()
    {
        if (Input.IsDown(PointerButtons.Primary))
        {
            _isUsed = true;
        }
        else if (GamePad.GetAnyButtonDown || GamePad.LeftHorizontal != 0 || GamePad.LeftVertical != 0)
        {
            _isUsed = false;
        }

        var target = _isUsed ? 1 : UnusedAlpha;
        var step = FadePerSecond * Time.DeltaTime;
        _group.Alpha += Math.Clamp(target - _group.Alpha, -step, step);
    }
}
