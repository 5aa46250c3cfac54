using System.Numerics;

namespace InGame;

public sealed partial class KeyPad
{
    private const float DirectionPadSize = 256;
    private const float DirectionButtonSize = 76;
    private const float DirectionButtonReach = 90;
    private const float SideButtonSize = 72;
    private const float CapScale = 0.8f;

    // Of a button's size.
    private const float IconMargin = 0.2f;

    // While keys or a gamepad play, the buttons stand in a row above the log.
    private const float RowButtonSize = 56;
    private const float RowPitch = 74;

    /// <summary>How long the pad waits for the mouse's next press, for those who play with one hand on it and one on the keys.</summary>
    private const int BothHandsFrames = 3 * Time.StepsPerSecond;

    private static readonly Vector2 RowStart = new(-48, 160);

    private readonly List<(SeeThrough Control, float Size, Vector2 Centre)> _rounds = [];
    private readonly List<PressShield> _shields = [];
    private readonly HoverLabel _hoverLabel = new();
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
    private SeeThrough _directions = null!;
    private bool _isMirrored;
    private bool _isRow;
    private int _lastPointing = -BothHandsFrames;
    private Vector2? _lastArrow;

    /// <summary>Shown while dash mode is off, and while it is on.</summary>
    public Image[] DashIcons { get; private set; } = [];

    public CountBadge ItemCount { get; private set; } = null!;

    public CountBadge CrystalCount { get; private set; } = null!;

    public CountBadge ArrowCount { get; private set; } = null!;

    public static KeyPad Create(QuarnObject parent) => parent.AddChild("KeyPad", RectTransform.Fill(), new KeyPad());

    protected override void AwakeInternal()
    {
        base.AwakeInternal();
        Object.AddComponent(_hoverLabel);
        AddDirections();

        // In the order of the row. As a pad, everything stays below the fourth row under the hero, and above the log.
        _attackButton = AddRound("Attack", 128, new(-76, 198), "icon_attack", Palette.Red, GamePad.InGameButtonType.InGameAttack);
        _shootButton = AddRound("Shoot", 84, new(-62, 336), "icon_shoot", Palette.Panel);
        _itemButton = AddRound("Items", 92, new(-184, 312), "icon_item", Palette.Panel);
        _crystalButton = AddRound("Crystals", 84, new(-202, 176), "icon_crystal", Palette.Panel);
        _stepButton = AddRound("Step", SideButtonSize, new(-308, 272), "icon_time", Palette.Panel, GamePad.InGameButtonType.InGameStep);
        _searchButton = AddRound("Search", SideButtonSize, new(-396, 272), "icon_search", Palette.Panel);
        _mapButton = AddRound("Map", SideButtonSize, new(-308, 170), "icon_map", Palette.Panel, GamePad.InGameButtonType.InGameMap);
        _menuButton = AddRound("Menu", SideButtonSize, new(-396, 170), "icon_menu", Palette.Panel);
        _aiDashButton = AddRound("AutoDash", SideButtonSize, new(-462, 366), "icon_signpost", Palette.Panel);
        _aiDashOn = _aiDashButton.Object.AddChild("On", RectTransform.At(Alignment.UpperRight, 28, 28, 2, 2), CreateIcon("icon_check"));
        _aiDashOn.Object.ActiveSelf = false;
        _aiDashButton.Object.ActiveSelf = false;
        ItemCount = AddCount(_itemButton);
        CrystalCount = AddCount(_crystalButton);
        ArrowCount = AddCount(_shootButton);
        NameButtons();
        _isRow = Object.World.Events.IsMouseResting;
        Arrange();
    }

    private void NameButtons()
    {
        _hoverLabel.Add(_attackButton, () => TermDefinition.KeyPad.Attack);
        _hoverLabel.Add(_itemButton, () => TermDefinition.DungeonItemSelectionDialog.Title);
        _hoverLabel.Add(_crystalButton, () => TermDefinition.Common.Crystal);
        _hoverLabel.Add(_shootButton, () => TermDefinition.KeyPad.Shoot);
        _hoverLabel.Add(_menuButton, () => TermDefinition.KeyPad.Menu);
        _hoverLabel.Add(_mapButton, () => TermDefinition.KeyPad.Map);
        _hoverLabel.Add(_searchButton, () => TermDefinition.KeyPad.Search);
        _hoverLabel.Add(_stepButton, () => TermDefinition.KeyPad.Step);
        _hoverLabel.Add(_turnButton, () => TermDefinition.KeyPad.Turn);
        _hoverLabel.Add(_aiDashButton, () => TermDefinition.KeyPad.AutoDash);
    }

    /// <summary>Hangs each cap on its button's lower rim, clear of the icon in the middle and the count on top.</summary>
    private void PlaceKeyCaps()
    {
        foreach (var cap in Object.GetComponentsInChildren<GamePadGuideView>(includeInactive: true))
        {
            var place = cap.RectTransform;
            (place.AnchorMin, place.AnchorMax, place.Pivot) = (new Vector2(0.5f, 0), new Vector2(0.5f, 0), new Vector2(0.5f));
            place.AnchoredPosition = new Vector2(0, -5);
            place.LocalScale = new Vector3(CapScale, CapScale, 1);
        }
    }

    private static Image CreateIcon(string name) =>
        new() { Sprite = AssetBundleAssetLoader.Load<Sprite>($"Images/UI/{name}"), PreservesAspect = true, ReceivesPointer = false };

    private static CountBadge AddCount(ButtonBase button) =>
        button.Object.AddChild("Count", RectTransform.At(Alignment.UpperCenter, 72, 28, 0, 13), new CountBadge());

    private void AddDirections()
    {
        var pad = new QuarnObject("Directions", new RectTransform(), Object);
        _directions = AddControl(pad, DirectionPadSize, new(-580, 248));
        pad.AddChild("Face", RectTransform.Fill(), new Panel
        {
            Color = Palette.Ink.WithAlpha(0.45f),
            LineColor = Palette.Line.WithAlpha(0.7f),
            Radius = DirectionPadSize / 2,
            ReceivesPointer = false,
        });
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
            var arrow = button.TargetGraphic!.Object.AddChild("Arrow", RectTransform.At(Alignment.MiddleCenter, 48, 48), new Text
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

        _turnButton = AddButton(pad, "Turn", RectTransform.At(Alignment.MiddleCenter, 80, 80), Palette.Panel);
        _turnButton.ButtonNo = GamePad.InGameButtonType.InGameTurn;
        DashIcons = [AddIcon(_turnButton, "icon_turn"), AddIcon(_turnButton, "icon_dash")];
        DashIcons[1].Object.ActiveSelf = false;
        foreach (var button in (ButtonBase[])[.. _directionButtons, _turnButton])
        {
            _shields.Add(button.TargetGraphic!.Object.AddComponent(new PressShield()));
        }
    }

    private static Image AddIcon(ButtonBase button, string icon) => button.TargetGraphic!.Object.AddChild(
        "Icon", new RectTransform { AnchorMin = new Vector2(IconMargin), AnchorMax = new Vector2(1 - IconMargin) }, CreateIcon(icon));

    /// <param name="control">What can be seen through.</param>
    /// <param name="size">Its width and height.</param>
    /// <param name="centre">From the lower right corner of the page.</param>
    private SeeThrough AddControl(QuarnObject control, float size, Vector2 centre)
    {
        _rounds.Add((control.AddComponent(new SeeThrough()), size, centre));
        return _rounds[^1].Control;
    }

    private ButtonBase AddButton(QuarnObject parent, string name, RectTransform place, Color color, float lineWidth = 3)
    {
        var radius = place.SizeDelta.X / 2;
        var button = new QuarnObject(name, place, parent);
        var panel = button.AddChild("Face", RectTransform.Fill(), new Panel
        {
            Color = color.A > 0 ? color.WithAlpha(0.85f) : color,
            LineColor = Palette.Line,
            LineWidth = lineWidth,
            Radius = radius,
        });
        return button.AddComponent(new CircleButton { Distance = radius, TargetGraphic = panel, IsNavigable = false });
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
        var button = AddButton(Object, name, RectTransform.At(Alignment.MiddleCenter, size, size), color);
        button.ButtonNo = buttonNo;
        AddIcon(button, icon);
        AddControl(button.Object, size, centre);
        return button;
    }

    /// <summary>
    /// Who plays with keys or a gamepad needs no pad: the directions go, and the other buttons stand small at the lower edge. They
    /// can be clicked there too. A click beside them brings the pad back and presses nothing.
    /// </summary>
    private void Arrange()
    {
        _directions.Opacity = _isRow ? 0 : null;
        _hoverLabel.Enabled = !_isRow;
        _shields.ForEach(shield => shield.Enabled = _isRow);
        var side = new Vector2(_isMirrored ? 0 : 1, 0);
        foreach (var (i, (control, size, centre)) in _rounds.Index())
        {
            var isInRow = _isRow && control != _directions;
            var place = control.Object.RectTransform;
            var middle = isInRow ? RowStart - new Vector2((i - 1) * RowPitch, 0) : centre;
            (place.AnchorMin, place.AnchorMax) = (side, side);
            place.AnchoredPosition = _isMirrored ? middle with { X = -middle.X } : middle;
            place.SizeDelta = new Vector2(isInRow ? RowButtonSize : size);
            control.Appear();
        }
    }

    private void FollowDevice()
    {
        foreach (var pointer in Input.Pointers)
        {
            var place = Canvas.FromWindow(pointer.Position);
            if ((pointer.Buttons & PointerButtons.Primary) != 0 && !IsMeantForRow(place))
            {
                _lastPointing = Time.FrameCount;
                _lastArrow = TryFind(static button => button.Pressed, out _) ? place : null;
            }
        }

        var isRow = Time.FrameCount - _lastPointing > BothHandsFrames
            && (_isRow || GamePad.GetAnyButtonDown || GamePad.LeftHorizontal != 0 || GamePad.LeftVertical != 0);
        if (isRow != _isRow)
        {
            _isRow = isRow;
            Arrange();

            // Whoever meant the arrow below it would see the map until he lets go.
            _mapButton.LetGo();
        }
    }

    /// <summary>Whether a button of the row is pressed. Who last walked with the mouse still means the arrow that was there.</summary>
    private bool IsMeantForRow(Vector2 place) =>
        _isRow
        && _rounds.Exists(static round => round.Control.Object.GetComponent<ButtonBase>() is { PointerPressed: true })
        && !(_lastArrow is { } arrow && Vector2.Distance(place, arrow) <= Object.World.Events.DragThreshold);
}
