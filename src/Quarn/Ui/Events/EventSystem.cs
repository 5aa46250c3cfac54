using System.Numerics;

namespace Quarn;

/// <summary>
/// Hands pointers, keys and gamepads to the interface. Only the foremost element under a pointer is met, so whatever
/// covers a page also keeps its input away.
/// </summary>
public sealed class EventSystem
{
    private const float StickDeadZone = 0.6f;

    private readonly World _world;
    private readonly HitWalk _hits = new();
    private readonly List<PointerTracker> _pointers = [];
    private HeldStep<MoveDirection> _move;
    private QuarnObject? _selected;

    internal EventSystem(World world) => _world = world;

    /// <summary>Raised for every press that reaches the interface or passes it, after the elements were told.</summary>
    public event Action<PointerEvent>? Pressed;

    /// <summary>Raised for every release, after the elements were told.</summary>
    public event Action<PointerEvent>? Released;

    /// <summary>The element that keys and gamepads act on.</summary>
    public QuarnObject? Selected
    {
        get => _selected.Exists() ? _selected : null;
        set
        {
            if (value == _selected)
            {
                return;
            }

            var former = _selected;
            _selected = value;
            former.Send<IDeselectHandler, QuarnObject?>(static (handler, _) => handler.OnDeselect(), value);

            // A handler may have chosen yet another one.
            if (_selected == value)
            {
                value.Send<ISelectHandler, QuarnObject?>(static (handler, _) => handler.OnSelect(), former);
            }
        }
    }

    /// <summary>Where keys and gamepads begin while nothing is selected; without it, at the uppermost control.</summary>
    public QuarnObject? FirstSelected { get; set; }

    /// <summary>Whether keys and gamepads move the selection, confirm and step back.</summary>
    public bool SendsNavigation { get; set; } = true;

    /// <summary>How far a pressed pointer may move and still click.</summary>
    public float DragThreshold { get; set; } = 12;

    /// <summary>Seconds until a held direction moves the selection a second time.</summary>
    public float RepeatDelay { get; set; } = 0.5f;

    /// <summary>How often it moves from then on.</summary>
    public float RepeatsPerSecond { get; set; } = 10;

    /// <summary>Whether the player moves the selection at present, instead of pointing.</summary>
    public bool IsNavigating { get; private set; }

    internal List<Selectable> Controls { get; } = [];

    /// <summary>All elements under a point of the interface that receive pointers, the foremost first.</summary>
    public IReadOnlyList<QuarnObject> RayCast(Vector2 point)
    {
        var found = new List<QuarnObject>();
        var passes = _world.DrawPasses;
        for (var i = passes.Count - 1; i >= 0; i--)
        {
            if (passes[i] is Canvas { CanStart: true } canvas)
            {
                found.AddRange(_hits.Find(canvas, point).AsEnumerable().Reverse());
            }
        }

        return found;
    }

    public QuarnObject? GetTopmost(Vector2 point)
    {
        var passes = _world.DrawPasses;
        for (var i = passes.Count - 1; i >= 0; i--)
        {
            if (passes[i] is Canvas { CanStart: true } canvas && _hits.Find(canvas, point) is [.., var last])
            {
                return last;
            }
        }

        return null;
    }

    internal void Process()
    {
        Navigate();
        var pointers = Input.Pointers;
        for (var i = 0; i < pointers.Count; i++)
        {
            GetTracker(pointers[i].Id).Update(pointers[i]);
        }

        for (var i = _pointers.Count - 1; i >= 0; i--)
        {
            if (!_pointers[i].WasUpdated)
            {
                _pointers[i].Leave();
                _pointers.RemoveAt(i);
            }
        }
    }

    internal void RaisePressed(PointerEvent e)
    {
        IsNavigating = false;
        Pressed.Raise(e, this);
    }

    internal void RaiseReleased(PointerEvent e) => Released.Raise(e, this);

    /// <summary>Selects the nearest control in a direction that nothing covers.</summary>
    internal void SelectNeighbour(QuarnObject from, MoveDirection direction)
    {
        var way = direction switch
        {
            MoveDirection.Up => Vector2.UnitY,
            MoveDirection.Down => -Vector2.UnitY,
            MoveDirection.Left => -Vector2.UnitX,
            _ => Vector2.UnitX,
        };
        var start = from.RectTransform.WorldBounds;
        Select(control =>
        {
            var bounds = control.RectTransform.WorldBounds;
            var distance = bounds.Center - start.Center;
            var along = Vector2.Dot(distance, way);

            // Controls that stand in the same row or column are nearer than their middles say.
            var isUpright = way.X == 0;
            var gap = isUpright
                ? MathF.Max(0, MathF.Max(start.X - bounds.Right, bounds.X - start.Right))
                : MathF.Max(0, MathF.Max(start.Y - bounds.Top, bounds.Y - start.Top));
            var across = MathF.Abs(isUpright ? distance.X : distance.Y);
            return control.Object != from && along > 1 ? along + (gap * 4) + (across * 0.1f) : null;
        });
    }

    private void Navigate()
    {
        var direction = SendsNavigation ? GetDirection() : null;
        var isMoving = _move.IsDue(direction, RepeatDelay, RepeatsPerSecond);
        if (Selected is { } typing && typing.GetComponent<IKeyHandler>() is { } keys && HandleKeys(keys) || !SendsNavigation)
        {
            return;
        }

        if (isMoving && direction is { } way)
        {
            IsNavigating = true;
            if (Selected is { ActiveInHierarchy: true } selected)
            {
                selected.Send<IMoveHandler, MoveDirection>(static (handler, way) => handler.OnMove(way), way);
            }
            else
            {
                SelectFirst();
            }
        }

        if (Selected is null)
        {
            return;
        }

        if (Input.WasPressed(Key.Enter) || Input.WasPressed(Key.PadEnter) || Input.WasPressed(Key.Space) || Input.WasPressed(GamepadButtons.South))
        {
            Selected.Send<ISubmitHandler, int>(static (handler, _) => handler.OnSubmit(), 0);
        }

        if (Input.WasPressed(Key.Escape) || Input.WasPressed(GamepadButtons.East))
        {
            Selected.FindHandler<ICancelHandler>().Send<ICancelHandler, int>(static (handler, _) => handler.OnCancel(), 0);
        }
    }

    private static bool HandleKeys(IKeyHandler handler)
    {
        try
        {
            return handler.HandleKeys();
        }
        catch (Exception exception)
        {
            Guard.Report(exception, handler);
            return false;
        }
    }

    private static MoveDirection? GetDirection()
    {
        var stick = Vector2.Zero;
        foreach (var gamepad in Input.Gamepads)
        {
            stick += gamepad.LeftStick;
        }

        if (Input.IsDown(Key.Up) || Input.IsDown(GamepadButtons.Up) || stick.Y > StickDeadZone)
        {
            return MoveDirection.Up;
        }

        if (Input.IsDown(Key.Down) || Input.IsDown(GamepadButtons.Down) || stick.Y < -StickDeadZone)
        {
            return MoveDirection.Down;
        }

        if (Input.IsDown(Key.Left) || Input.IsDown(GamepadButtons.Left) || stick.X < -StickDeadZone)
        {
            return MoveDirection.Left;
        }

        return Input.IsDown(Key.Right) || Input.IsDown(GamepadButtons.Right) || stick.X > StickDeadZone ? MoveDirection.Right : null;
    }

    private void SelectFirst()
    {
        if (FirstSelected.Exists() && FirstSelected.GetComponent<Selectable>() is { } first && IsReachable(first))
        {
            Selected = FirstSelected;
            return;
        }

        Select(static control => Screen.ReferenceSize.Y - control.RectTransform.WorldBounds.Top + (control.RectTransform.WorldBounds.X * 0.1f));
    }

    /// <summary>Selects the reachable control with the lowest cost.</summary>
    private void Select(Func<Selectable, float?> getCost)
    {
        Selectable? best = null;
        var lowest = float.MaxValue;
        foreach (var control in Controls)
        {
            if (getCost(control) is { } cost && cost < lowest && IsReachable(control))
            {
                (best, lowest) = (control, cost);
            }
        }

        if (best is not null)
        {
            Selected = best.Object;
            best.Object.GetComponentInParent<ScrollView>()?.Reveal(best.RectTransform);
        }
    }

    /// <summary>Whether nothing covers the control. One that is scrolled out of sight can be reached through its scroll view.</summary>
    private bool IsReachable(Selectable control)
    {
        if (!control.IsInteractable)
        {
            return false;
        }

        var point = control.RectTransform.WorldBounds.Center;
        var owner = control.Object;
        if (control.Object.GetComponentInParent<ScrollView>() is { Viewport: { } viewport } scroll)
        {
            var bounds = viewport.WorldBounds;
            if (!bounds.Contains(point))
            {
                owner = scroll.Object;
                point = Vector2.Clamp(point, bounds.Min + Vector2.One, bounds.Min + bounds.Size - Vector2.One);
            }
        }

        for (var hit = GetTopmost(point); hit is not null; hit = hit.Parent)
        {
            if (hit == owner)
            {
                return true;
            }
        }

        return false;
    }

    private PointerTracker GetTracker(int id)
    {
        foreach (var pointer in _pointers)
        {
            if (pointer.Id == id)
            {
                return pointer;
            }
        }

        var tracker = new PointerTracker(this, id);
        _pointers.Add(tracker);
        return tracker;
    }

    private sealed class HitWalk : GraphicWalk
    {
        private readonly List<QuarnObject> _found = [];
        private Vector2 _point;

        /// <summary>What lies under the point, the foremost last.</summary>
        public List<QuarnObject> Find(Canvas canvas, Vector2 point)
        {
            _found.Clear();
            _point = point;
            Run(canvas);
            return _found;
        }

        protected override bool CanEnter(QuarnBehaviour component) => component is not IHitFilter filter || filter.IsHit(_point);

        protected override void Visit(Graphic graphic, in GraphicContext context)
        {
            if (graphic.ReceivesPointer && context.ReceivesPointer && context.Clip?.Contains(_point) != false && graphic.Contains(_point))
            {
                _found.Add(graphic.Object);
            }
        }
    }
}
