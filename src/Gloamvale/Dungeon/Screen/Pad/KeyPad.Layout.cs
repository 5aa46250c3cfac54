using System.Numerics;
using Pelvane.Gloamvale;
using Pelvane.Gloamvale.UI;
using Quarn;

namespace InGame;

public sealed partial class KeyPad
{
    private const float DirectionPadSize = 256;
    private const float DirectionButtonSize = 76;
    private const float DirectionButtonReach = 90;
    private const float SideButtonSize = 72;
    private const float CapScale = 0.8f;
    private const float FoldPerSecond = 4;
    private const float UnusedAlpha = 0.75f;

    private const float RowButtonSize = 58;
    private const float RowPitch = 74;
    private const float RowHeight = 146;

    private readonly List<RectTransform> _mirrored = [];
    private readonly List<(ButtonBase Button, Vector2 Centre)> _rounds = [];
    private CanvasGroup _directions = null!;
    private readonly List<CanvasGroup> _faces = [];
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
    private bool _isMirrored;
    private bool _isUsed = true;
    private float _folded;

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

        // Everything stays below the fourth row under the hero, and above the log.
        _attackButton = AddRound("Attack", 128, new(-76, 198), "icon_attack", Palette.Red, GamePad.InGameButtonType.InGameAttack);

        // The bag stands on top, so that its hint covers no other button.
        _itemButton = AddRound("Items", 92, new(-184, 312), "icon_item", Palette.Panel);
        _crystalButton = AddRound("Crystals", 84, new(-202, 176), "icon_crystal", Palette.Panel);
        _shootButton = AddRound("Shoot", 84, new(-62, 336), "icon_shoot", Palette.Panel);
        ItemCount = AddCount(_itemButton);
        CrystalCount = AddCount(_crystalButton);
        ArrowCount = AddCount(_shootButton);

        _menuButton = AddRound("Menu", SideButtonSize, new(-396, 170), "icon_menu", Palette.Panel);
        _mapButton = AddRound("Map", SideButtonSize, new(-308, 170), "icon_map", Palette.Panel, GamePad.InGameButtonType.InGameMap);
        _searchButton = AddRound("Search", SideButtonSize, new(-396, 272), "icon_search", Palette.Panel);
        _stepButton = AddRound("Step", SideButtonSize, new(-308, 272), "icon_time", Palette.Panel, GamePad.InGameButtonType.InGameStep);
        NameButtons();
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
            place.AnchoredPosition = new Vector2(0, -3);
            place.LocalScale = new Vector3(CapScale, CapScale, 1);
        }
    }

    private static Image CreateIcon(string name) =>
        new() { Sprite = AssetBundleAssetLoader.Load<Sprite>($"Images/UI/{name}"), PreservesAspect = true, ReceivesPointer = false };

    private static CountBadge AddCount(ButtonBase button) =>
        button.Object.AddChild("Count", RectTransform.At(Alignment.UpperCenter, 72, 28, 0, 13), new CountBadge());

    private void AddDirections()
    {
        var place = RectTransform.At(Alignment.LowerLeft, DirectionPadSize, DirectionPadSize, 12, 120);
        var pad = new QuarnObject("Directions", place, Object);
        _directions = pad.AddComponent(new CanvasGroup());
        AddFace(pad, new Panel
        {
            Color = Palette.Ink.WithAlpha(0.45f),
            LineColor = Palette.Line.WithAlpha(0.7f),
            Radius = DirectionPadSize / 2,
            ReceivesPointer = false,
        });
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
        DashIcons = [AddIcon(_turnButton, "icon_turn", 46), AddIcon(_turnButton, "icon_dash", 46)];
        DashIcons[1].Object.ActiveSelf = false;

        _aiDashButton = AddRound("AutoDash", SideButtonSize, new(-462, 366), "icon_signpost", Palette.Panel);
        _aiDashOn = _aiDashButton.Object.AddChild("On", RectTransform.At(Alignment.UpperRight, 28, 28, 2, 2), CreateIcon("icon_check"));
        _aiDashOn.Object.ActiveSelf = false;
        _aiDashButton.Object.ActiveSelf = false;
    }

    private static Image AddIcon(ButtonBase button, string icon, float size) =>
        button.TargetGraphic!.Object.AddChild("Icon", RectTransform.At(Alignment.MiddleCenter, size, size), CreateIcon(icon));

    /// <summary>The part of a control that fades. Its key cap, its count and a hint stay readable.</summary>
    private Panel AddFace(QuarnObject control, Panel panel)
    {
        _faces.Add(control.AddChild("Face", RectTransform.Fill(), panel).Object.AddComponent(new CanvasGroup()));
        return panel;
    }

    private ButtonBase AddButton(QuarnObject parent, string name, RectTransform place, Color color, float lineWidth = 3)
    {
        var radius = place.SizeDelta.X / 2;
        var button = new QuarnObject(name, place, parent);
        var panel = AddFace(button, new Panel
        {
            Color = color.A > 0 ? color.WithAlpha(0.85f) : color,
            LineColor = Palette.Line,
            LineWidth = lineWidth,
            Radius = radius,
        });
        return button.AddComponent(new CircleButton { Distance = radius, TargetGraphic = panel });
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
        _rounds.Add((button, centre));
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

    /// <summary>Who plays with keys or a gamepad needs no pad: it goes, and the other buttons line up at the lower edge.</summary>
    private void FoldWhileUnused()
    {
        if (Input.IsDown(PointerButtons.Primary))
        {
            _isUsed = true;
        }
        else if (GamePad.GetAnyButtonDown || GamePad.LeftHorizontal != 0 || GamePad.LeftVertical != 0)
        {
            _isUsed = false;
        }

        var step = FoldPerSecond * Time.DeltaTime;
        var folded = _folded + Math.Clamp((_isUsed ? 0 : 1) - _folded, -step, step);
        if (folded == _folded)
        {
            return;
        }

        _folded = folded;
        var eased = folded * folded * (3 - 2 * folded);
        _directions.Alpha = 1 - eased;
        foreach (var face in _faces)
        {
            face.Alpha = 1 - eased * (1 - UnusedAlpha);
        }

        ButtonBase[] row = [_attackButton, _shootButton, _itemButton, _crystalButton, _stepButton, _searchButton, _mapButton, _menuButton, _aiDashButton];
        foreach (var (button, centre) in _rounds)
        {
            var place = button.RectTransform;
            var size = place.SizeDelta.X;
            var scale = 1 + eased * (RowButtonSize / size - 1);
            var middle = Vector2.Lerp(centre, new Vector2(-48 - Array.IndexOf(row, button) * RowPitch, RowHeight), eased);
            var corner = middle + new Vector2(size, -size) * scale / 2;
            place.AnchoredPosition = _isMirrored ? corner with { X = -corner.X } : corner;
            place.LocalScale = new Vector3(scale, scale, 1);
            foreach (var label in button.Object.GetComponentsInChildren<CountBadge>(includeInactive: true))
            {
                label.RectTransform.LocalScale = new Vector3((1 - 0.2f * eased) / scale);
            }

            foreach (var cap in button.Object.GetComponentsInChildren<GamePadGuideView>(includeInactive: true))
            {
                cap.RectTransform.LocalScale = new Vector3(CapScale * (1 - 0.15f * eased) / scale);
            }
        }
    }
}
