using System.Numerics;

namespace Quarn;

/// <summary>A frame that runs to the selected control while the player uses keys or a gamepad.</summary>
public sealed class SelectionFrame : QuarnBehaviour
{
    private const float Margin = 6;
    private const float PerSecond = 24;
    private const float PlainRadius = 16;

    private Panel _frame = null!;
    private Canvas _canvas = null!;
    private bool _isShown;

    protected override void Awake()
    {
        _canvas = Object.GetComponentInParent<Canvas>()!;
        _frame = Object.AddComponent(new Panel
        {
            Color = Color.Clear,
            LineWidth = 4,
            ReceivesPointer = false,
            Enabled = false,
        });
    }

    protected override void LateUpdate()
    {
        var events = Object.World.Events;
        if (!events.IsNavigating
            || events.Selected is not { ActiveInHierarchy: true } selected
            || (selected.GetComponent<Selectable>() is { } control && !(events.IsReachable(control) && SelectionNavigator.IsInSight(control))))
        {
            _frame.Enabled = _isShown = false;
            _canvas.Guests = [];
            return;
        }

        var wanted = selected.RectTransform.WorldBounds;
        var size = wanted.Size + new Vector2(2 * Margin);
        var share = _isShown ? 1 - MathF.Exp(-PerSecond * Time.UnscaledDeltaTime) : 1;
        RectTransform.SizeDelta = Vector2.Lerp(RectTransform.Size, size, share);
        Transform.Position = Vector3.Lerp(Transform.Position, new Vector3(wanted.Center, 0), share);

        // It follows the control's corners, and stands out against a golden one.
        var panel = selected.GetComponent<Panel>();
        _frame.Radius = (panel?.Radius ?? PlainRadius) + Margin;
        _frame.LineColor = panel?.Color == Palette.Gold ? Color.White : Palette.Gold;
        _frame.Enabled = _isShown = true;
        _canvas.Guests = selected.GetComponentsInChildren<Badge>();
    }
}
