using System.Numerics;
using Pelvane.Gloamvale.Common.Tutorial;

namespace InGame;

/// <summary>Says what a button without words does, while the mouse rests on it.</summary>
public sealed class HoverLabel : QuarnBehaviour
{
    private const float Delay = 0.3f;
    private const float Height = 44;
    private const float Gap = 18;
    private const float Margin = 8;

    private readonly List<(ButtonBase Button, Func<string> GetName)> _buttons = [];
    private readonly Text _name = new() { FontSize = 24, Wraps = false, Color = Palette.Outline, Alignment = Alignment.MiddleCenter, ReceivesPointer = false };
    private RectTransform _label = null!;
    private int _hovered = -1;
    private float _rested;

    public void Add(ButtonBase button, Func<string> getName) => _buttons.Add((button, getName));

    protected override void Awake()
    {
        _label = RectTransform.At(Alignment.MiddleCenter, 0, Height);
        var panel = new Panel { Color = Palette.Text, LineColor = Palette.Outline, Radius = 12, ReceivesPointer = false };
        Object.AddChild("HoverLabel", _label, panel).Object.AddChild("Name", RectTransform.Fill(), _name);
        _label.Object.ActiveSelf = false;
    }

    protected override void Update()
    {
        var hovered = _buttons.FindIndex(static entry => entry.Button is { InPointer: true, Pressed: false });
        _rested = hovered == _hovered ? _rested + Time.DeltaTime : 0;
        _hovered = hovered;
        var isShown = hovered >= 0 && _rested >= Delay;
        _label.Object.ActiveSelf = isShown && (_label.Object.ActiveSelf || TryPlaceBeside(_buttons[hovered].Button, _buttons[hovered].GetName()));
    }

    protected override void OnDisable() => _label.Object.ActiveSelf = false;

    /// <summary>Above the button, or else below it; false when both would hide a count or a hint.</summary>
    private bool TryPlaceBeside(ButtonBase button, string name)
    {
        _name.Content = name;
        var width = _name.PreferredWidth + 28;
        var (target, page) = (button.RectTransform.WorldBounds, Object.RectTransform.WorldBounds);
        var left = Math.Clamp(target.Center.X - width / 2, page.X + Margin, page.Right - Margin - width);
        foreach (var bottom in (ReadOnlySpan<float>)[target.Top + Gap, target.Y - Gap - Height])
        {
            var place = new Rect(left, bottom, width, Height);
            if (!FindTakenPlaces().Any(place.Overlaps))
            {
                _label.SetSize(Axis.Horizontal, width);
                _label.Position = new Vector3(place.Center, 0);
                _label.SetAsLastSibling();
                return true;
            }
        }

        return false;
    }

    private IEnumerable<Rect> FindTakenPlaces() => Object.GetComponentsInChildren<CountBadge>()
        .Select(static count => count.Object.RectTransform.WorldBounds)
        .Concat(Object.GetComponentsInChildren<TutorialNavigationView>().Select(static hint => hint.BalloonBounds));
}
